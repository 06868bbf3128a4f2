using Brevonet;

namespace Ternalis.UI.MineGameMain;

/// <summary>A round button in one of the side columns.</summary>
public abstract class RoundEntry : HomeEntry
{
    /// <summary>For "StarBox", the button is named "BtnStarBox" and its bar "ImgStarBoxBar".</summary>
    public abstract string Name { get; }

    /// <summary>Atlas and sprite, such as "home/luck_wheel".</summary>
    public abstract string Icon { get; }

    /// <summary>Translated text, a number or a time.</summary>
    public abstract string Text { get; }

    /// <summary>Progress from 0 to 1; null for entries without progress.</summary>
    public virtual float? Share => null;

    /// <summary>Number in the red badge; 0: no badge.</summary>
    public virtual int News => 0;

    public sealed override string Template => "Entry";

    public override BaseItem CreateItem() => new RoundEntryItem(this);

    public abstract void Open();
}
