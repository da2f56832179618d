using TBL.CostTable;
using TBL.ItemTable;

namespace TBL.RewardTable;

public partial class FixedReward
{
    /// <summary>
    /// What a character of this class receives, in the order of the kinds asked for. What is 0, or has no row, is left out.
    /// </summary>
    public IEnumerable<RewardPart> Parts(eCharacterClassType wearer, params RewardKind[] kinds) =>
        kinds.SelectMany(kind => PartsOf(kind, wearer)).Where(static part => part.Count > 0);

    private IEnumerable<RewardPart> PartsOf(RewardKind kind, eCharacterClassType wearer) => kind switch
    {
        RewardKind.Experience => [new(kind, 0, EXP)],
        RewardKind.StylePoints => [new(kind, 0, StylePoint)],
        RewardKind.Cost => CostType.Zip(CostValue, (type, value) => new RewardPart(kind, (int)type, Cost.Map_.ContainsKey(type) ? value : 0)),
        RewardKind.Item => ItemID.Zip(Quantity, (id, count) => new RewardPart(kind, id, Item.Map_.ContainsKey(id) ? count : 0)),
        RewardKind.ClassItem => ClassItemGroupID.Select(group => One(kind, ClassItems.Find(group, wearer), true)),
        RewardKind.Title => [One(kind, TitleID, Title.TitleTable.Map_.ContainsKey(TitleID))],
        RewardKind.Guardian => [One(kind, GuardianID, Guardian.Guardian.Map_.ContainsKey(GuardianID))],
        _ => [],
    };

    private static RewardPart One(RewardKind kind, int id, bool isThere) => new(kind, id, id > 0 && isThere ? 1 : 0);
}
