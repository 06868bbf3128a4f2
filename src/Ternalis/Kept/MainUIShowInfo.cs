namespace Ternalis;

// Models suitable for the home screen. Not shown yet.
public static class MainUIShowInfo
{
    public static IReadOnlyList<string> PrefabsBgs { get; } =
    [
        "bag_5", "bag_6", "bag_11", "cook_2", "cook_4", "food_1", "box_3", "hat_6",
        "candy_1", "fruits_5", "toy_13", "fruits_14", "vegetables_4", "vegetables_5", "animal_4", "animal_6",
    ];
}
