namespace GameModules.OfferSystem;

/// <summary>A kind of special offer, as its author made it.</summary>
public abstract class BaseOfferConfig
{
    /// <summary>The <see cref="IOfferProvider"/> that is made for it, with this as an argument.</summary>
    public abstract Type RuntimeType { get; }

    public abstract OfferType OfferType { get; }
}

public abstract class SerializedOfferConfig<TProvider, TSettings>(TSettings settings) : BaseOfferConfig where TProvider : IOfferProvider
{
    public TSettings Settings => settings;

    public override Type RuntimeType => typeof(TProvider);
}
