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
        return new CharacterAppearanceInfo(type, Array.ConvertAll(clothes.Initialize_ItemID, static id => (ItemId)id), null, looks);
    }
}
