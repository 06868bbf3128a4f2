namespace Ternalis;

/// <summary>Ways to leave a level, where an ad break may appear. Each is sent as a message of the same name.</summary>
public enum NOTFICTION
{
    Level_Win_Next = 1,
    Level_Win_Home = 2,
    Level_Fail_Restart = 3,
    Level_Fail_Home = 4,
    Level_Pause_Home = 5,
    Level_Pause_Close = 6,
    Level_Pause_Continue = 7,
    Level_Pause_Restart = 8,
    Level_TimeAD = 9,
}
