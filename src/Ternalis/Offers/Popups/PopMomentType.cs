namespace Ternalis;

/// <summary>The moments that offers wait for. Each is a message of its name.</summary>
public enum PopMomentType
{
    /// <summary>A prop, or lives, ran short. It says which.</summary>
    Prop_Less,

    /// <summary>There was a break for advertising.</summary>
    AD_Remove,

    /// <summary>Home has opened.</summary>
    Gift_Timer,

    /// <summary>The player has left a level that was being played.</summary>
    BackHome_Active,

    BackHome_UnActive,

    /// <summary>An offer was declined. It says of which prop.</summary>
    VideoGift,

    /// <summary>A level was won.</summary>
    Balance,

    AttachGift,
}
