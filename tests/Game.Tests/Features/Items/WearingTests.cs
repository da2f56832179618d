/*
 * Checks that a change of equipment alters the own player's stats by the right amount.
 * CaptureEquipedItems is called before the worn pieces change and ReapplyEquipedItems after, and
 * the attack power is compared with its value at the start.
 */
using DB;
using DB.game;
using Game.Tests.Net;
using Protocol.Tests.Tables;
using TBL.ItemTable;

namespace Game.Tests.Features.Items;

public sealed class WearingTests : ChannelHost
{
    private const int Sword = 1, Axe = 2;

    [Fact]
    public void The_first_piece_makes_a_bare_character_stronger_once()
    {
        Rows.Set<Item>($"ID={Sword} ItemGroupType=Equipment");
        Rows.Set<EquipItem>($"ID={Sword} EquipSlot=Weapon AttackPower=500");
        var own = OwnPlayer.Current!;
        var before = own.Stat.finalStat.GetStatValue(eStatType.AttackPower);
        RecordHost.Player.equipment = [];
        ItemMananger.CaptureEquipedItems();
        RecordHost.Player.equipment = [new t_equip_item { item_id = Sword, item_uid = 1 }];
        ItemMananger.ReapplyEquipedItems();
        // The second call has no capture of its own and must add nothing, or the gain would be
        // 1000 instead of 500.
        ItemMananger.ReapplyEquipedItems();
        Assert.Equal(before + 500, own.Stat.finalStat.GetStatValue(eStatType.AttackPower));
    }

    [Fact]
    public void Two_changes_that_are_on_their_way_together_both_count()
    {
        Rows.Set<Item>($"ID={Sword} ItemGroupType=Equipment", $"ID={Axe} ItemGroupType=Equipment");
        Rows.Set<EquipItem>($"ID={Sword} EquipSlot=Weapon AttackPower=500", $"ID={Axe} EquipSlot=Weapon AttackPower=300");
        var own = OwnPlayer.Current!;
        var before = own.Stat.finalStat.GetStatValue(eStatType.AttackPower);
        RecordHost.Player.equipment = [];
        ItemMananger.CaptureEquipedItems();
        // Two captures before the first reapply stand for two changes under way at once.
        ItemMananger.CaptureEquipedItems();
        // The sword first adds 500; the axe then replaces it, taking 500 away and adding 300, so
        // 300 remains.
        foreach (var weapon in (int[])[Sword, Axe])
        {
            RecordHost.Player.equipment = [new t_equip_item { item_id = weapon, item_uid = (ulong)weapon }];
            ItemMananger.ReapplyEquipedItems();
        }
        Assert.Equal(before + 300, own.Stat.finalStat.GetStatValue(eStatType.AttackPower));
    }
}
