/*
 * Pins down how PlaceValueNumberInt, called Number here, is written, read, calculated and stored.
 * Most tests turn digit strings into numbers and compare the resulting texts, so that lost digits
 * and wrong rounding show up exactly. Cutting and rounding up are kept apart: amounts and labels
 * cut, prices round up.
 */
using System.Text.Json;
using Number = Core.Income.PlaceValueNumberInt;

public class NumberTests
{
    /// <summary>
    /// Digits are cut and not rounded: 1999 is 1.9K and 99999 is 99.9K. From three digits before
    /// the suffix on, the decimal goes, as in 123K. Past the D suffix the number itself grows, to
    /// 1000D.
    /// </summary>
    [Theory]
    [InlineData("0", "0"), InlineData("999", "999"), InlineData("1000", "1.0K"), InlineData("1999", "1.9K"), InlineData("99999", "99.9K")]
    [InlineData("123456", "123K"), InlineData("15000000", "15.0M"), InlineData("-1500", "-1.5K"), InlineData("1000000000000000000", "1.0Qi")]
    [InlineData("12345678901234567890123456789", "12.3Oс"), InlineData("1000000000000000000000000000000000000", "1000D")]
    public void Amounts_have_a_short_form_of_fixed_length(string digits, string shown) => Assert.Equal(shown, new Number(digits).FormatToBigNumber());

    /// <summary>
    /// The decimal is cut first and dropped if it is zero: 1050 gives 1.0K and so 1K.
    /// </summary>
    [Theory]
    [InlineData("1000", "1K"), InlineData("1050", "1K"), InlineData("1999", "1.9K"), InlineData("15000000", "15M"), InlineData("-20000", "-20K")]
    public void Labels_leave_out_a_decimal_that_says_nothing(string digits, string shown) => Assert.Equal(shown, $"{new Number(digits):short}");

    /// <summary>
    /// Rounding goes up, so a purse holding the shown amount covers the real price. 9901 becomes
    /// 10K, and 999001 passes 1000K and carries over to 1M.
    /// </summary>
    [Theory]
    [InlineData("995", "995"), InlineData("1800", "1.8K"), InlineData("1850", "1.9K")]
    [InlineData("9901", "10K"), InlineData("999001", "1M"), InlineData("0", "0")]
    public void Whoever_has_as_much_as_a_price_says_can_pay(string digits, string shown) => Assert.Equal(shown, $"{new Number(digits):price}");

    [Fact]
    public void A_label_counts_without_garbage_and_takes_words_of_any_length()
    {
        using var test = new TestWorld();
        var label = new Text();
        test.Put(label);
        Assert.Equal(0, Garbage.Of(() =>
        {
            // The loop crosses from 999 to 1000, so texts with and without a suffix are both
            // measured.
            for (Number coins = 999; coins <= 1500; coins++) label.Write($"+{coins:short} of {coins:price} of {-coins:grouped} in {7:00}");
        }));
        Assert.Equal("+1.5K of 1.5K of -1,500 in 07", label.Value);

        var story = new string('a', 300);
        // This is a number of 901 digits, which has to come out whole behind 300 letters.
        var fortune = new Number(1, zeros: 900);
        label.Write($"{story}{fortune}");
        Assert.Equal(story + fortune, label.Value);
    }

    /// <summary>
    /// A minus counts only in front, and other characters are skipped: 1-2 is 12, -12a3 is -123.
    /// </summary>
    [Theory]
    [InlineData("", "0"), InlineData("-0", "0"), InlineData("00123", "123"), InlineData("1-2", "12"), InlineData("-12a3", "-123")]
    public void Stored_texts_are_read_by_their_digits(string text, string value) => Assert.Equal(value, new Number(text).ToString());

    [Theory]
    [InlineData(" 42 ", "42"), InlineData("-5", "-5"), InlineData("1.5K", "1500"), InlineData("2m", "2000000"), InlineData("1.5oс", "1500000000000000000")]
    [InlineData("12X", null), InlineData("1,000", null), InlineData("", null), InlineData("K", null)]
    public void Short_texts_are_read_back(string text, string? value)
    {
        // A null value means that reading must fail and leave zero in the out parameter.
        Assert.Equal(value != null, Number.TryParseFromBigNumber(text, out var number));
        Assert.Equal(value ?? "0", number.ToString());
    }

    [Fact]
    public void Factors_count_in_whole_hundredths_and_nothing_is_rounded_up()
    {
        Number thousand = 1000;
        // Factors are cut to hundredths: 1.05f lies just below 1.05, counts as 1.04 and gives
        // 1040.
        Assert.Equal([1500, 1040, 990, 280], new[] { thousand * 1.5f, thousand * 1.05f, thousand * 0.999f, thousand * 0.29 });
        // Results are cut toward zero, so -6 / 4 is -1, and a remainder keeps the sign of the
        // dividend.
        Assert.Equal([2, 0, -1, -7, 0], new[] { (Number)7 * 0.333f, (Number)1 * 0.99f, (Number)(-6) / 4, (Number)(-7) % 10, (Number)12 % 1 });
        Assert.Equal(new Number("999999999999999999999999999999999999999999"), new Number(1, 42) - 1);
        Assert.Throws<DivideByZeroException>(() => thousand / Number.ZeroNumber);
    }

    /// <summary>
    /// Two significant digits are kept, not two decimals: 0.00125 becomes 0.0012. A share stops at
    /// 1, as 7 of 5 shows.
    /// </summary>
    [Fact]
    public void Shares_have_two_digits() =>
        Assert.Equal(
            [0.33f, 1, 1, 0, 0.0012f],
            new[] { Share(1, 3), Share(5, 5), Share(7, 5), Share(0, 5), Share(125, 100_000) },
            (a, b) => MathF.Abs(a - b) < 1e-6f);

    /// <summary>
    /// A price that already looks good stays, such as 500 or 20,000, while 501 goes up to 1000.
    /// </summary>
    [Fact]
    public void Prices_are_rounded_up_to_good_looking_ones() =>
        Assert.Equal([0, 100, 200, 500, 500, 1000, 2000, 3000, 20_000, 25_000, 3_000_000_000],
            new Number[] { 0, 50, 120, 499, 500, 501, 1999, 2001, 20_000, 21_001, 2_999_999_999 }.Select(price => MathPV.Round(price)));

    [Fact]
    public void Appended_zeros_count_but_are_left_out_of_the_grouped_text()
    {
        // The number is 1234 with two zeros appended, so 123400. Only its copy shows those zeros
        // in the grouped text.
        Number price = new(1234, 2);
        Assert.Equal(("123400", "1,234", "123,400"), (price.ToString(), price.ToStringDisplay(","), price.GetCopy().ToStringDisplay(",")));
        Assert.Equal(("-1,234,567", "0"), (((Number)(-1234567)).ToStringDisplay(","), Number.ZeroNumber.ToStringDisplay(",")));
    }

    [Fact]
    public void In_json_a_number_is_a_text()
    {
        var text = JsonSerializer.Serialize(new Number("123456789012345678901234567890"));
        Assert.Equal("\"123456789012345678901234567890\"", text);
        Assert.Equal(new Number("123456789012345678901234567890"), JsonSerializer.Deserialize<Number>(text));
        // A JSON null is read as zero, while a bare JSON number is refused.
        Assert.Equal(0, JsonSerializer.Deserialize<Number>("null"));
        Assert.ThrowsAny<Exception>(() => JsonSerializer.Deserialize<Number>("5"));
    }

    private static float Share(Number a, Number b) => Number.IncompleteDivide(a, b);
}
