namespace VyrSDK;

/// <summary>How the player is asked for a rating.</summary>
public enum EvaluateStyle
{
    Close,

    /// <summary>Three buttons.</summary>
    old,

    // Stars. They differ in how many lead to the store.
    new2Point4,
    new2Point5,

    /// <summary>Yes or no.</summary>
    new2Point51,

    // With a reward, which the game's own procedure pays.
    new3Point4,
    new3Point5,

    new2Point1,
}
