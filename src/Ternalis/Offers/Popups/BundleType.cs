/*
 * Identifies each offer by a number that must match the offer table, since PopGiftItem.Of casts a
 * row's ID straight to this enum. The leading digits are not values of BundleMainType: videos
 * start with 8 here, but VideoType is 9.
 */
namespace Ternalis;

public enum BundleType // ids in PopBundleConfig; the first digits are the kind of offer
{
    /// <summary>
    /// The version in this row stands for the whole table, see PopGiftModel.TableVersion.
    /// </summary>
    HP = 101,
    MAGNET = 102,
    CLOCK = 103,
    NOTICE = 104,
    BACK = 105,
    Fan = 106,
    Thunder = 107,

    AD_Full = 201,
    AD_Discount = 202,
    AD_TemporaryFull = 203,
    AD_TemporaryDiscount = 204,

    DayGift = 301,
    PassGift = 302,

    /// <summary>
    /// The start level in this row unlocks all normal gifts.
    /// </summary>
    NormalGift_1 = 401,
    NormalGift_2 = 402,
    NormalGift_3 = 403,
    NormalGift_4 = 404,
    NormalGift_5 = 405,

    CoinGift_1 = 501,
    CoinGift_2 = 502,
    CoinGift_3 = 503,

    Pig_Half = 601,
    Pig_Full = 602,

    SignGfit = 701,
    RankGift = 702,
    ReturnGift = 703,

    VideoCoin = 801,
    VideoProp_Hp = 802,
    VideoProp_Magnet = 803,
    VideoProp_Clock = 804,
    VideoProp_Notice = 805,
    VideoProp_Back = 806,
    VideoProp_Fan = 807,
    VideoProp_Thunder = 808,

    BalanceProp_Magnet = 901,
    BalanceProp_Clock = 902,
    BalanceProp_Notice = 903,
    BalanceProp_Back = 904,
    BalanceProp_Fan = 905,
    BalanceProp_Thunder = 906,

    BalanceFix_Magnet = 1001,
    BalanceFix_Clock = 1002,
    BalanceFix_Notice = 1003,
    BalanceFix_Back = 1004,
    BalanceFix_Fan = 1005,
    BalanceFix_Thunder = 1006,
}
