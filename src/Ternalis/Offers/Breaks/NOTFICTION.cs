namespace Ternalis;

/// <summary>The ways out of a level, at which the game may show something in between. Each is a message of its name.</summary>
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
