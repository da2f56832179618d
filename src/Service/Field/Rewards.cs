/*
 * Hands out money, items and experience, either by chance from a drop table or as a fixed reward.
 * AddDrop and AddFixed read the tables and call AddCost, AddItem, AddOfClass and AddExperience,
 * which write to the character at once. Changes and Shown fill up along the way; the caller pushes
 * the one and shows the other when all is added.
 */
using DB.game;
using OutGame;
using TBL.Drop;
using TBL.ItemTable;
using LevelRow = TBL.PlayerLevelTable.Character;
using TBL.RewardTable;

namespace Service;

/// <summary>Gives one reward to a character: writes its rows, notes the changes, and gathers what the client shows.</summary>
internal sealed class Rewards(GameService service, PCTables tables, eRewardReasonType reason)
{
    /// <summary>
    /// A draw below this gives 0 to 9,999: a chance of 10,000 always hits, 2,500 hits one time in
    /// four, and 0 never.
    /// </summary>
    private const int Certain = 10_000;

    public PCTables Changes { get; } = PCTables.Create();

    public RewardInfo Shown { get; } = new() { rewardType = reason };

    /// <summary>
    /// Made at the first use, and writes to the same Changes as the rest.
    /// </summary>
    private Bag Bag => field ??= new Bag(service, tables, Changes);

    /// <summary>What a killed monster leaves. Chances are told in ten-thousandths; lists are chosen from by weight.</summary>
    public void AddDrop(int dropId)
    {
        if (!Drop.Map_.TryGetValue(dropId, out var drop)) return;
        // The upper bound of a draw is exclusive, hence the 1. A maximum below the minimum counts
        // as the minimum: 10 and 0 give 10.
        AddExperience(Random.Shared.NextInt64(drop.EXPMin, Math.Max(drop.EXPMin, drop.EXPMax) + 1));
        for (var i = 0; i < drop.CostType.Length; i++)
            AddCost(drop.CostType[i], Random.Shared.Next(drop.CostMin[i], Math.Max(drop.CostMin[i], drop.CostMax[i]) + 1));
        // Three draws in turn: whether anything falls, from which list, and which item of it.
        if (Random.Shared.Next(Certain) < drop.NormalDefaultProb && NormalDrop.Map_.GetValueOrDefault(Choose(drop.NormalDropID, drop.NormalProb)) is { } normal
            && ChooseIndex(normal.ItemID, normal.Prob) is >= 0 and var index)
            AddItem(normal.ItemID[index], Math.Max(1, normal.ItemCount[index]));
        if (Random.Shared.Next(Certain) < drop.ClassDefaultProb && ClassDrop.Map_.GetValueOrDefault(Choose(drop.ClassDropID, drop.ClassProb)) is { } ofClass)
            AddOfClass(Choose(ofClass.ClassItemGroupID, ofClass.Prob));
    }

    public void AddFixed(int rewardId)
    {
        if (!FixedReward.Map_.TryGetValue(rewardId, out var reward)) return;
        AddExperience(reward.EXP);
        // Zip ends with the shorter array, so a type without a value is passed over.
        foreach (var (type, value) in reward.CostType.Zip(reward.CostValue)) AddCost(type, value);
        foreach (var (item, count) in reward.ItemID.Zip(reward.Quantity)) AddItem(item, Math.Max(1, count));
        foreach (var group in reward.ClassItemGroupID) AddOfClass(group);
    }

    public void AddCost(eCostType type, int value)
    {
        // Rewards only give; a value of 0 or less is ignored and not shown.
        if (type == eCostType.None || value <= 0) return;
        Bag.Add(type, value);
        Shown.costList.Add(new CostInfo { type = type, value = value });
    }

    public void AddItem(ItemId id, int count)
    {
        switch (id > 0 ? Bag.Add(id, count) : null)
        {
            case t_costume_equip_item costume: Shown.costumeItems.Add(costume.Sent()); break;
            case t_equip_item equipment: Shown.items.Add(equipment.Sent()); break;
            case t_consume_item consumable: Shown.consumeItems.Add(consumable.Sent()); break;
        }
    }

    private void AddOfClass(int group)
    {
        if (group <= 0) return;
        // The first fitting row in table order wins, whether it is made for the class or for
        // everybody.
        var fitting = Array.Find(EquipItem.Array_, item => item.ClassItemGroupID == group && (item.EquipClassType == tables.class_type || item.EquipClassType == eCharacterClassType.None));
        if (fitting != null) AddItem(fitting.ID, 1);
    }

    public void AddExperience(long amount)
    {
        if (amount <= 0) return;
        tables.exp.value += amount;
        tables.exp.update_date = DateTime.UtcNow;
        Changes.exp.Note(tables.exp);
        Shown.addExp = amount;
        // One gain may bring several levels, as MinExp is compared with the total. If levels 5, 6
        // and 7 need 100, 250 and 500, a level 4 character with 90 who gains 200 reaches level 6.
        // After the last level no row is found and the loop ends.
        while (Array.Find(LevelRow.Array_, row => row.ClassType == tables.class_type && row.Level == tables.character.level + 1) is { } next
            && tables.exp.value >= next.MinExp)
        {
            tables.character.level++;
            Shown.levelUp++;
        }
        if (Shown.levelUp == 0) return;
        // Health and power are worked out from the new level, so this must follow the loop.
        tables.hp.value = Stats.Of(tables).MaxHealth;
        tables.battlePower.value = Stats.Of(tables).Power;
        Changes.character.Note(tables.character);
        Changes.hp.Note(tables.hp);
        Changes.battlePower.Note(tables.battlePower);
    }

    private static int Choose(int[] values, int[] weights) => ChooseIndex(values, weights) is >= 0 and var index ? values[index] : 0;

    /// <summary>
    /// With values 7, 0, 9 and weights 30, 50, 70 the sum is 100, because the empty value weighs
    /// nothing. A draw of 45 passes the first, leaves 15, and falls on index 2. If nothing has
    /// weight the result is -1.
    /// </summary>
    private static int ChooseIndex(int[] values, int[] weights)
    {
        var drawn = Random.Shared.Next(Math.Max(1, Enumerable.Range(0, values.Length).Sum(Weight)));
        for (var i = 0; i < values.Length; i++)
        {
            if (drawn < Weight(i)) return i;
            drawn -= Weight(i);
        }
        return -1;

        int Weight(int index) => values[index] > 0 ? Math.Max(0, weights[index]) : 0;
    }
}
