"""The settings record with the rules of the game."""

SETTINGS = {
    "HP_Max": 5, "HP_Recovery_Speed": 1800,                                  # maximum lives; seconds until a life returns
    "EvaluateContinueLevelCount": 10, "EvaluateContinuePickerNumber": 0, "EvaluateGameDuration": 5,
    "ReachDailyGiftActivityLevelCount": 0, "ReachNormalGiftActivityLevelCount": 0, "VibrateDurtion": 7, "VibrateLevel": 0,
    "COMBO_DURATION": [4.0, 0.2, 2.0], "MAX_COMBO": 20, "Combo_Create": 0, "Combo_Reward": 5,
    # Fifteen quick merges fill the bar; after three seconds without one it loses 6 % per second.
    "thunderTotal": 15.0, "thunderStep": 1.0, "thunderReduce": 6.0, "thunderDelay": 3.0,
    "TimeToStarFactor": 1.0, "Max_RedCout": 0, "RedCount": 0, "Share_Coins": 2, "StartReduceHp": 1,
    "TurnTableFree": 1, "TurnTableVideo": 2, "OpenBoxNeeded": 3,               # the chest is reset every day, and all of a day's spins fill it
    "Bomb_ComboDuration": [], "Star_UnlockLevel": 0, "Pig_AD_Or_Pay": 0, "Build_OpenContinue": 0, "GameStarUIMode": 0,
    "ChangeMainBtnPos": 0, "ShowBuildTaskInfo": 0, "multiList": [], "UseBuildStarAD": 0,
    "VideoCoinMin": 2, "VideoCoinMax": 5,                                    # tens of coins for a video, without the upper limit
    "UseTimeAD": 0, "TimeADInterval": 180, "ADGiftType": 2,
    "ActivityOpenLevel": 10,
    "DynamicHardOpen": 0, "DynamicHardStartLevel": 10, "DynamicHardInitLevel": 0, "DynamicHardRangeMin": -4, "DynamicHardRangeMax": 7,
    "DynamicHardFactor": [0.9, 1.1],
    "VideoPropFactor_1": 1, "VideoPropFactor_2": 1, "VideoPropFactor_3": 1, "VideoPropFactor_4": 1,
    "repeatBuildCoin": 0, "PropVideoLv": 0, "BuildTipID": 0,
    "MagicBoxLevel": 5, "TipInterval": 11, "ModelTipCloseLevel": 10, "PropTipCloseLevel": 10, "ReverseShop": 0,
    "TimeOutType": 0, "BackHoldType": 0, "TimeReviveCoin": 100, "BackReviveCoin": 100,      # equal, because one window shows both
    "Winningstreak": [1, 2, 3], "CollectionChallengeLv": 8, "CoinChallengeLv": 6,
}
