/*
 * Checks how a reward row becomes a list of parts for one character class. The sheets that the
 * row's ids point to are filled first, since ids without a row there drop out of the result.
 */
using TBL.CostTable;
using TBL.ItemTable;
using TBL.RewardTable;

namespace Protocol.Tests.Tables;

[Collection("Tables")]
public sealed class RewardPartTests : TablesTest
{
    [Fact]
    public void ARewardTellsWhatThisClassReceivesInTheOrderAskedFor()
    {
        Rows.Set<Cost>("CostType=Gold", "CostType=Cash");
        Rows.Set<Item>("ID=11", "ID=12");
        Rows.Set<TBL.ItemTable.Costume>("ID=301 ClassItemGroupID=70 EquipClassType=Nimsa");
        Rows.Set<EquipItem>("ID=201 ClassItemGroupID=70 EquipClassType=Nimsa", "ID=202 ClassItemGroupID=70 EquipClassType=Kesso",
            "ID=203 ClassItemGroupID=80");
        Rows.Set<TBL.Title.TitleTable>("TitleID=5");
        Rows.Set<TBL.Guardian.Guardian>("ID=9");
        // Dropped here are the None cost, Cash with value 0, item 12 with quantity 0, and item 99,
        // group 90 and guardian 8, which have no row. In group 70 costume 301 is given and not
        // equipment 201, though both fit Nimsa.
        var reward = Rows.One<FixedReward>("EXP=100 CostType=Gold|None|Cash CostValue=7|3|0 ItemID=11|12|99 Quantity=2|0|4 ClassItemGroupID=70|80|90 TitleID=5 GuardianID=8");

        Assert.Equal(
            [new(RewardKind.Item, 11, 2), new(RewardKind.Cost, (int)eCostType.Gold, 7), new(RewardKind.ClassItem, 301, 1), new(RewardKind.ClassItem, 203, 1),
                new(RewardKind.Title, 5, 1), new(RewardKind.Experience, 0, 100)],
            reward.Parts(eCharacterClassType.Nimsa, RewardKind.Item, RewardKind.Cost, RewardKind.ClassItem, RewardKind.Title, RewardKind.Guardian, RewardKind.StylePoints, RewardKind.Experience));
        // 203 names no class, so it is given to both classes.
        Assert.Equal([202, 203], reward.Parts(eCharacterClassType.Kesso, RewardKind.ClassItem).Select(part => part.Id));
    }
}
