using DB.game;
using TBL.PlayerTable;

namespace Game;

public sealed partial class CharacterAppearanceInfo
{
    /// <summary>Hired help looks as its class begins, and as its picture in the lists. None for who has a whole body of his own.</summary>
    public static CharacterAppearanceInfo? OfMercenary(TBL.Mercenary.Mercenary row)
    {
        if (Array.Find(Character.Array_, character => character.Resource_Path_ID == row.ResorucePath) is not { ClassType: var type }
            || !EquipInfo.Map_.TryGetValue(type, out var clothes)) return null;
        var looks = new t_customizing();
        SharedProcess.SetDefaultCustomizing(looks, type);
        // Two of one class in a party are not to be taken for each other.
        var place = TBL.Mercenary.Mercenary.Array_.Count(other => other.GroupID == row.GroupID && other.ResorucePath == row.ResorucePath && other.ID < row.ID);
        looks.hair = Array.FindAll(Customizing.Array_, part => part.ClassType == type && part.PartType == eCharacterCustomizingPartType.Hair).ElementAtOrDefault(place)?.index ?? looks.hair;
        // Neighbours among the colours are all dark.
        looks.hair_color = Array.FindAll(CustomizingColor.Array_, color => color.ClassType == type && color.ColorType == eCharacterCustomizingColorType.Hair).ElementAtOrDefault(3 * place)?.index ?? looks.hair_color;
        return new CharacterAppearanceInfo(type, Array.ConvertAll(clothes.Initialize_ItemID, static id => (ItemId)id), null, looks);
    }
}
