using DB;
using Engine.UI;
using TBL.ItemTable;
using TBL.RewardReferenceTable;

namespace Game;

/// <summary>What a monster of a zone may leave behind.</summary>
public sealed partial class UIExpandMapObtainItemList : Component
{
    [Authored] private UIItemRewardContainer resItemRewardContainer = null!;
    [Authored] private Rect contentTransform = null!;

    /// <summary>A press on it closes the list.</summary>
    [Authored] private PointerTrigger eventTriggerOutSideTouch = null!;
    [Authored] private SceneObject goTextItemListNone = null!;

    private Action? OnClearComplete;

    /// <summary>The monster that is shown; 0 for none.</summary>
    public int CurMonsterID { get; private set; }

    /// <summary>The items of a monster: first equipment that the character can wear, then the rest, each with the best first.</summary>
    public static IEnumerable<Item> ItemsOf(eWorldType worldType, int zoneID, int monsterID)
    {
        // The table need not name equipment: which a monster leaves depends on who defeats it.
        List<Item> left = [];
        if (TBL.MonsterTable.Monster.Map_.TryGetValue(monsterID, out var monster)) GameDataExtentions.AddItemReward(monster.Drop_ID, left, [], []);
        return ReferenceTable.Array_
            .Where(row => row.WorldType == worldType && row.ZoneID == zoneID && row.MonsterID.Contains(monsterID))
            .Select(row => Item.Map_.GetValueOrDefault(row.ItemID)).OfType<Item>().Concat(left.Where(IsEquipment)).Distinct()
            .Where(item => !IsEquipment(item) || Suits(item))
            .OrderByDescending(IsEquipment).ThenByDescending(item => item.Grade);
    }

    /// <param name="onClearComplete">Called when the list stops showing this monster.</param>
    public void Init(eWorldType worldType, int zoneID, int monsterID, Action? onInitComplete, Action? onClearComplete)
    {
        Clear();
        CurMonsterID = monsterID;
        Owner.SetActive(true);
        using (var cells = new PooledRows<UIItemRewardContainer>(contentTransform, resItemRewardContainer))
        {
            foreach (var item in ItemsOf(worldType, zoneID, monsterID)) cells.Next().Init(item);
            goTextItemListNone.Show(cells.Count == 0);
        }
        onInitComplete?.Invoke();
        OnClearComplete = onClearComplete;
    }

    public void Close()
    {
        Clear();
        Owner.SetActive(false);
    }

    protected override void OnCreated()
    {
        eventTriggerOutSideTouch.Add(PointerKind.Down, _ => Close());
    }

    private static bool IsEquipment(Item item) => item.ItemGroupType == eItemGroupType.Equipment;

    private static bool Suits(Item item) => EquipItem.Map_.TryGetValue(item.ID, out var piece)
        && (piece.EquipClassType == eCharacterClassType.None || piece.EquipClassType == RecordHost.Player.class_type);

    private void Clear()
    {
        CurMonsterID = 0;
        var cleared = OnClearComplete;
        OnClearComplete = null;
        cleared?.Invoke();
    }
}
