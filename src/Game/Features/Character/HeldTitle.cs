using DB;
using TBL.Title;

namespace Game;

/// <summary>A title of the character.</summary>
/// <param name="End">None for one that stays.</param>
internal sealed record HeldTitle(DateTime? End)
{
    /// <summary>None for a title that the character does not have, or no longer.</summary>
    public static HeldTitle? Find(TitleTable row)
    {
        foreach (var block in RecordHost.Player.title)
            if (Array.IndexOf(block.title_id, row.TitleID) is >= 0 and var place)
            {
                if (row.MaintainType is not (eTitleMaintainType.Period or eTitleMaintainType.Time)) return new HeldTitle(End: null);
                if (block.expire_date[place] > NetworkDevice.Now) return new HeldTitle(block.expire_date[place]);
            }
        return null;
    }
}
