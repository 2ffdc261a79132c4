namespace GameCore.Gameplay.Advertisement;

/// <summary>What the owner of a button does that may be one of the store's.</summary>
internal static class RewardButtonSelling
{
    extension(RewardButtonUI button)
    {
        /// <summary>The button is known by this name from now on, and if it is the store's, it shows that product's price and buys it.</summary>
        public void Sell(string productId)
        {
            button.PlacementName = productId;
            (button.ClickLogic as PaymentRewardButtonClickLogic)?.SetProductId(productId);
        }

        public void SellAgain() => (button.ClickLogic as PaymentRewardButtonClickLogic)?.Release();
    }
}
