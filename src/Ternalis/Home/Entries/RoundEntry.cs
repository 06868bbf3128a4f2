using Brevonet;

namespace Ternalis.UI.MineGameMain;

public abstract class RoundEntry : HomeEntry
{
    public abstract string Name { get; } // for "StarBox", the button is named "BtnStarBox" and its bar "ImgStarBoxBar"

    public abstract string Icon { get; } // atlas and sprite, such as "home/luck_wheel"

    public abstract string Text { get; }

    public virtual string? Time => null; // below the text; null: none

    public virtual float? Share => null; // progress from 0 to 1; null: none

    public virtual int News => 0; // in the red badge; 0: no badge

    public sealed override string Template => "Entry";

    public override BaseItem CreateItem() => new RoundEntryItem(this);

    public abstract void Open();
}
