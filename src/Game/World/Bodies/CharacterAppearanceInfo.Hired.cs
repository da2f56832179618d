using DB.game;
using TBL.PlayerTable;

namespace Game;

public sealed partial class CharacterAppearanceInfo
{
    /// <summary>Hired help wears what its class begins with; hair and colours tell one from another. None for who has a whole body of his own.</summary>
    public static CharacterAppearanceInfo? OfMercenary(TBL.Mercenary.Mercenary row)
    {
        if (Array.Find(Character.Array_, character => character.Resource_Path_ID == row.ResorucePath) is not { ClassType: var type }
            || !EquipInfo.Map_.TryGetValue(type, out var clothes)) return null;
        // The same one is hired for several dungeons, and has a row for each.
        var person = Array.Find(TBL.Mercenary.Mercenary.Array_, first => first.Name == row.Name)!.ID;
        var looks = new t_customizing();
        SharedProcess.SetDefaultCustomizing(looks, type);
        looks.hair = Choose(Customizing.Array_, part => part.ClassType == type && part.PartType == eCharacterCustomizingPartType.Hair)?.index ?? 0;
        looks.hair_color = Choose(CustomizingColor.Array_, color => color.ClassType == type && color.ColorType == eCharacterCustomizingColorType.Hair)?.index ?? 0;
        looks.skin_color = Choose(CustomizingColor.Array_, color => color.ClassType == type && color.ColorType == eCharacterCustomizingColorType.Skin)?.index ?? 0;
        return new CharacterAppearanceInfo(type, Array.ConvertAll(clothes.Initialize_ItemID, static id => (ItemId)id), null, looks);

        T? Choose<T>(T[] rows, Predicate<T> fits) where T : class => Array.FindAll(rows, fits) is { Length: > 0 } choices ? choices[person % choices.Length] : null;
    }
}
