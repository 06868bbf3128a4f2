/*
 * Gives names to the sound ids that callers pass to Sounds.Play, as the chest windows do with
 * AUDIO_Open_Chest. The numbers must match the rows of the table. They don't follow the order of
 * the names, so take an id by its name or from a group array instead of calculating it.
 */
namespace Ternalis;

public static class AudioParams // ids in the table "AudioConfig"
{
    public const int AUDIO_BUTTON_CLICK = 2001;
    public const int AUDIO_OPEN_POPUP = 2002;
    public const int AUDIO_ITEM_REMOVED = 2003;
    public const int AUDIO_ITEM_ERROR = 2004;
    public const int AUDIO_COMBO_01 = 2005;
    public const int AUDIO_COMBO_02 = 2006;
    public const int AUDIO_COMBO_03 = 2007;
    /// <summary>
    /// The combo ids jump here: AUDIO_COMBO_01 + 3 would be 2008, which is AUDIO_WIN.
    /// </summary>
    public const int AUDIO_COMBO_04 = 2019;
    public const int AUDIO_COMBO_05 = 2020;
    public const int AUDIO_COMBO_06 = 2021;
    public const int AUDIO_WIN = 2008;
    public const int AUDIO_TIMEUP = 2009;
    public const int AUDIO_LastSeconds = 2040;
    public const int AUDIO_GET_REWORD = 2010;
    public const int AUDIO_ADD_COIN = 2011;
    public const int AUDIO_PROP_FREEZE = 2012;
    public const int AUDIO_PROP_HINT = 2013;
    public const int AUDIO_PROP_MAGNET = 2014;
    public const int AUDIO_PROP_CLOCK = 2015;
    public const int AUDIO_PIG_FULL = 2016;
    public const int AUDIO_GIVEUP = 2017;
    public const int AUDIO_SELECT_ITEM = 2018;
    public const int AUDIO_Open_Pig = 2022;
    public const int AUDIO_Open_Chest = 2023;
    public const int AUDIO_STAR_1 = 2024;
    public const int AUDIO_STAR_2 = 2025;
    public const int AUDIO_STAR_3 = 2026;
    public const int AUDIO_STAR_4 = 2027;
    public const int AUDIO_STAR_5 = 2028;
    public const int AUDIO_STAR_6 = 2029;
    public const int AUDIO_STAR_7 = 2030;
    public const int AUDIO_STAR_8 = 2031;
    public const int AUDIO_DRAW = 2032;
    public const int AUDIO_Bomb = 2033;
    public const int AUDIO_BGM_1 = 2034;
    public const int AUDIO_BGM_2 = 2035;
    public const int AUDIO_Build = 2036;
    public const int AUDIO_BuildStar = 2037;
    public const int AUDIO_Fan = 2038;
    public const int AUDIO_Thunder = 2039;
    public const int AUDIO_RingThrow = 2051;
    public const int AUDIO_RingHit = 2052;
    public const int AUDIO_RingMiss = 2053;
    public const int AUDIO_RingBell = 2054;
    public const int AUDIO_RingAim = 2055;
    public const int AUDIO_Tick = 2050;
    public const int AUDIO_Cloud = 2056;
    /// <summary>
    /// A third run of combo ids; 07 to 10 are consecutive again, but don't continue from 2021.
    /// </summary>
    public const int AUDIO_COMBO_07 = 2057;
    public const int AUDIO_COMBO_08 = 2058;
    public const int AUDIO_COMBO_09 = 2059;
    public const int AUDIO_COMBO_10 = 2060;

    /// <summary>
    /// Holds only combos 04 to 06, so index 0 is 2019. The field is readonly, but its elements can
    /// still be overwritten, which would change them for all users.
    /// </summary>
    public static readonly int[] AUDIO_COMBO_GROUP = [AUDIO_COMBO_04, AUDIO_COMBO_05, AUDIO_COMBO_06];
    /// <summary>
    /// The index is the star's number less one: star 3 is at index 2, id 2026. Valid indexes are 0
    /// to 7.
    /// </summary>
    public static readonly int[] AUDIO_STAR_GROUP =
        [AUDIO_STAR_1, AUDIO_STAR_2, AUDIO_STAR_3, AUDIO_STAR_4, AUDIO_STAR_5, AUDIO_STAR_6, AUDIO_STAR_7, AUDIO_STAR_8];
}
