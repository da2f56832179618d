/*
 * Defines a healing potion and four tonics, with the tables that turn a tonic into a buff. An item
 * row leads through ItemBuff to a buff group, whose effect is in Effects. SetRows sets neither
 * Items nor Effects: Arena.SetRows adds the effects, so tonics need both calls.
 */
using TBL.ItemBuff;
using TableRows = Protocol.Tests.Tables.Rows;

namespace Service.Tests;

/// <summary>What one can drink in the small world. Two of the tonics are of one kind.</summary>
internal static class Drinks
{
    public const int Broth = 5030, Tonic = 5031, StrongTonic = 5032, OtherTonic = 5033, ThirdTonic = 5034;

    public static string[] Items =>
    [
        $"ID={Broth} ItemGroupType=Consume ItemUseType=Potion Stack=9", $"ID={Tonic} ItemGroupType=Consume ItemUseType=GroupBuff Stack=9",
        $"ID={StrongTonic} ItemGroupType=Consume ItemUseType=GroupBuff", $"ID={OtherTonic} ItemGroupType=Consume ItemUseType=GroupBuff",
        $"ID={ThirdTonic} ItemGroupType=Consume ItemUseType=GroupBuff",
    ];

    /// <summary>
    /// Numbers 11 to 14 keep clear of the arena's own buffs 1 to 4, which share the table.
    /// </summary>
    public static string[] Effects =>
    [
        "ID=11 GroupID=11 BuffType=StatBuff StatType=Max_Hp_Ratio StatValue=0.5 lifeTime=60 probability=1 maxStackCount=1",
        "ID=12 GroupID=12 BuffType=StatBuff StatType=Max_Hp_Ratio StatValue=1 lifeTime=60 probability=1 maxStackCount=1",
        "ID=13 GroupID=13 BuffType=StatBuff StatType=AttackPower StatValue=1 lifeTime=60 probability=1 maxStackCount=1",
        "ID=14 GroupID=14 BuffType=StatBuff StatType=DefensePower StatValue=1 lifeTime=60 probability=1 maxStackCount=1",
    ];

    public static void SetRows()
    {
        TableRows.Set<TBL.ItemTable.Potion>($"ID={Broth} Type=Hp Value=50");
        // Two groups may work at once while the tonics span three, so ThirdTonic is the one that
        // goes beyond the limit.
        TableRows.Set<BasicInfo>("ID=1 MaxItemBuffGroupQuantity=2");
        // Tonic and StrongTonic share group 1 but give 0.5 and 1 of extra health, which tells a
        // test whose effect holds.
        TableRows.Set<ItemBuff>(
            $"ItemID={Tonic} ItemBuffGroup=1 BuffGroupID=11 Duration=60", $"ItemID={StrongTonic} ItemBuffGroup=1 BuffGroupID=12 Duration=60",
            $"ItemID={OtherTonic} ItemBuffGroup=2 BuffGroupID=13 Duration=60", $"ItemID={ThirdTonic} ItemBuffGroup=3 BuffGroupID=14 Duration=60");
        TableRows.Set<ItemBuffGroupAttribution>("ItemBuffGroup=1 CoolTime=5", "ItemBuffGroup=2 CoolTime=5", "ItemBuffGroup=3 CoolTime=5");
    }
}
