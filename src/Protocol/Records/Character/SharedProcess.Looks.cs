/*
 * Fills an existing customizing record with starting looks for a class, taking the first matching
 * table rows, so the order of the tables decides the result.
 */
using DB.game;
using TBL.PlayerTable;

public static partial class SharedProcess
{
    private const int MiddleWeight = 50;

    /// <summary>The looks that a new character starts from: the first of everything that its class can choose.</summary>
    public static void SetDefaultCustomizing(t_customizing customizing, eCharacterClassType classType)
    {
        // Overwrites every slider, so the array must already exist.
        Array.Fill(customizing.head_blend_shape_weight, MiddleWeight);
        var hair = Array.Find(Customizing.Array_, row => row.ClassType == classType && row.PartType == eCharacterCustomizingPartType.Hair);
        // A class without a hair row keeps the value the record had.
        customizing.hair = hair?.index ?? customizing.hair;
        customizing.hair_color = FirstColor(eCharacterCustomizingColorType.Hair) ?? customizing.hair_color;
        customizing.skin_color = FirstColor(eCharacterCustomizingColorType.Skin) ?? customizing.skin_color;
        if (Array.Exists(CustomizingScale.Array_, row => row.ClassType == classType)) customizing.scale_x = customizing.scale_y = 1;

        // Null means that no row matched, which keeps an index of 0 usable as a real colour.
        int? FirstColor(eCharacterCustomizingColorType type) =>
            Array.Find(CustomizingColor.Array_, row => row.ClassType == classType && row.ColorType == type)?.index;
    }
}
