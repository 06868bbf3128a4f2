/*
 * Checks the text and picture helpers of UITool: which texts count as numbers, how sprites are
 * cut, and how long names are shortened.
 */
using System.Numerics;
using Brevonet;
using Diorama.Content;
using Ternalis.UI;

namespace Ternalis.Tests.Home;

public sealed class UIToolTests
{
    [Theory]
    [InlineData("", true)]
    [InlineData("-", true)]
    [InlineData("12", true)]
    [InlineData("0.125", true)]
    [InlineData("1.2345", false)]
    [InlineData("a1", false)]
    public void Numbers_have_three_decimals_at_most(string text, bool isNumber) => Assert.Equal(isNumber, UITool.IsNumStr(text));

    [Fact]
    public void A_texture_becomes_a_sprite_as_a_whole_or_in_part()
    {
        using var game = new Game();
        var texture = Assets.Now<Texture>("textures/albumboard")!;

        // Zero for width and height selects the whole texture.
        Assert.Equal(new Vector2(texture.Width, texture.Height), UITool.ToSprite(texture, 0, 0).Size);
        Assert.Equal(new Vector2(32, 16), UITool.ToSprite(texture, 32, 16).Size);
    }

    /// <summary>
    /// English names keep ten characters, Chinese ones six, while ten Latin letters still fit in
    /// Chinese. The toy symbol takes two chars, the tenth and eleventh, so it is dropped whole
    /// instead of being split.
    /// </summary>
    [Theory]
    [InlineData(ELangType.EN, "0123456789", "0123456789")]
    [InlineData(ELangType.EN, "0123456789a", "0123456789...")]
    [InlineData(ELangType.EN, "012345678\U0001F9F8a", "012345678...")]
    [InlineData(ELangType.ZH_CN, "一二三四五六七", "一二三四五六...")]
    [InlineData(ELangType.ZH_CN, "Big Parade", "Big Parade")]
    public void Long_names_are_cut(ELangType language, string name, string shown)
    {
        using var game = Game.AtHome();
        GameFrameEntry.GetModule<LangModule>().LangType = language;

        Assert.Equal(shown, UITool.ToEllipsis(name));
    }
}
