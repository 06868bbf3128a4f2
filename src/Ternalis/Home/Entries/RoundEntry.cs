using Brevonet;

namespace Ternalis.UI.MineGameMain;

/// <summary>A round button in one of the side columns.</summary>
public abstract class RoundEntry : HomeEntry
{
    /// <summary>"StarBox": the button is called "BtnStarBox", its bar "ImgStarBoxBar".</summary>
    public abstract string Name { get; }

    /// <summary>An atlas and a sprite: "home/luck_wheel".</summary>
    public abstract string Icon { get; }

    /// <summary>A count, a time or a word in the player's language.</summary>
    public abstract string Text { get; }

    /// <summary>How full it is, from 0 to 1. Null for what doesn't fill but leads somewhere.</summary>
    public virtual float? Share => null;

    /// <summary>The number in the red badge; 0: there is no badge.</summary>
    public virtual int News => 0;

    public sealed override string Template => "Entry";

    public override BaseItem CreateItem() => new RoundEntryItem(this);

    public abstract void Open();
}
