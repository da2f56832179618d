using DB;
using DB.game;
using UIExtension;

namespace Game;

/// <summary>
/// Tells what the player picks up: line by line, the faster the more there is. A piece that would make the character stronger is offered
/// to be worn at once. What a monster leaves is seen to come to the player.
/// </summary>
public partial class UIItemDropWidget : UIHUD
{
    private const int Obtained = 2000088;

    [Authored] private QuickChangeItem _entry = null!;
    [Authored] private QXGridLayout itemTrans = null!;
    [Authored] private QuickChangeItem quickChangeItem = null!;

    // How fast lines come, and how many stay.
    [Authored] private float dropItem_FastInterval = 0.05f;
    [Authored] private float dropItem_SlowInterval = 0.15f;
    [Authored] private float dropItem_MinCount = 10;
    [Authored] private float dropItem_MaxCount = 60;
    [Authored] private int dropItem_DisappearCount = 3;
    [Authored] private int dropItem_ImmediateRemoveCount = 6;

    // Seconds.
    [Authored] private float queingQuickChangeWaitTime = 5;
    [Authored] private float queingWaitTime = 2;
    [Authored] private float showTextTime = 5;

    /// <summary>From this grade on a piece is announced across the screen, too.</summary>
    [Authored] private int showGrade = 1;

    private readonly Queue<DropItem> queueQuickChangeItem = [];
    private readonly Queue<DropItem> queueItem = [];

    /// <summary>What is seen, the oldest first.</summary>
    private readonly List<QuickChangeItem> consumeDropItemQueue = [];
    private readonly Queue<QuickChangeItem> poolQueue = [];
    private readonly Dictionary<ulong, QuickChangeItem> quickChangeItemDic = [];
    private double dropItem_LastAddTime;

    private static PCTables Records => RecordHost.Player;

    /// <param name="network_scene_id">Who left them, or the player himself.</param>
    public void SetEquipItemData(List<t_equip_item> items, int network_scene_id)
    {
        ShowWhereFrom(network_scene_id, items.Count);
        foreach (var item in items)
        {
            var gain = FindGain(item);
            (gain > 0 ? queueQuickChangeItem : queueItem).Enqueue(new DropItem(item.item_uid, item.item_id, 1, gain, item.GetEquipSlot()));
            if (item.GetGrade() >= showGrade) Announce(item);
        }
    }

    /// <summary>Of each kind there is one line.</summary>
    /// <inheritdoc cref="SetEquipItemData"/>
    public void SetConsumeItemData(List<t_consume_item> items, int network_scene_id)
    {
        ShowWhereFrom(network_scene_id, items.Count);
        foreach (var kind in items.GroupBy(static item => item.item_id))
            queueItem.Enqueue(new DropItem(kind.First().item_uid, kind.Key, kind.Sum(static item => item.count), 0, eWearingEquipmentType.Max));
    }

    /// <summary>Withdraws the offer of an item.</summary>
    public void DestroyQuickChangeItem(ulong item_uid)
    {
        if (quickChangeItemDic.TryGetValue(item_uid, out var offer)) offer.Disappear();
    }

    /// <summary>Whether the character would be stronger with a piece than with what it wears in its place.</summary>
    public bool IsQuickChange(t_equip_item t_Item) => FindGain(t_Item) > 0;

    public override void OnUpdate(float deltaTime)
    {
        if (!quickChangeItem.Owner.ActiveSelf && queueQuickChangeItem.Count > 0) CreateQuickChangeItem();
        if (queueItem.Count == 0) return;
        if (consumeDropItemQueue.Count > 0 && Clock.UnscaledTime <= dropItem_LastAddTime + FindInterval()) return;
        dropItem_LastAddTime = Clock.UnscaledTime;
        CreateItem();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        queingWaitTime = Known(eConstValue.NORMAL_DROP_ITEM_INFO_TIME, queingWaitTime);
        queingQuickChangeWaitTime = Known(eConstValue.CHANGE_DROP_ITEM_INFO_TIME, queingQuickChangeWaitTime);
        showTextTime = Known(eConstValue.HIGH_QUALITY_DROP_ITEM_INFO_TIME, showTextTime);
        showGrade = (int)Known(eConstValue.HIGH_QUALITY_DROP_ITEM_STANDARD, showGrade);
        _entry.Owner.SetActive(false);
        quickChangeItem.Owner.SetActive(false);
        PreloadTrails();
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.UpdateInventory, ReviewOffers);
    }

    protected override void OnDestroyed()
    {
        Global.EventTriggerManager?.Hear(false, QXEventTriggerType.UpdateInventory, ReviewOffers);
        base.OnDestroyed();
    }

    private static float Known(eConstValue name, float otherwise) => TBL.ConstTable.Const.Find(name)?.Value ?? otherwise;

    /// <summary>By how much a piece would add to the battle power; 0 for what the character cannot wear.</summary>
    private static int FindGain(t_equip_item item)
    {
        if (item.tbl_equip is not { } row || row.RequireLv > Records.character.level) return 0;
        if (row.EquipClassType != eCharacterClassType.None && row.EquipClassType != Records.class_type) return 0;
        var worn = Records.equipment;
        var with = worn.FindAll(piece => piece.GetEquipSlot() != item.GetEquipSlot());
        with.Add(item);
        return Utility.CalculateBattlePower(with) - Utility.CalculateBattlePower(worn);
    }

    /// <summary>0 for what is worn by now, or gone.</summary>
    private static int GainOfHeld(ulong uid) => Records.inventory.Find(item => item.item_uid == uid) is { } held ? FindGain(held) : 0;

    /// <summary>Withdraws what makes the character no stronger any more, since it wears something else now, and what was sold.</summary>
    private void ReviewOffers(object[] args)
    {
        foreach (var uid in quickChangeItemDic.Keys)
            if (GainOfHeld(uid) <= 0) DestroyQuickChangeItem(uid);
    }

    private void Announce(t_equip_item item)
    {
        var (pattern, name) = (TextExtension.GetText(Obtained), TextExtension.GetText(item.GetName()));
        if (pattern.Length == 0 || name.Length == 0) return;
        Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.AddScreenMessageText(
            InGameTextMsgType.Game, TextExtension.GetText(Obtained, name), showTextTime, 0, clearPrevTexts: true);
    }

    private float FindInterval()
    {
        var hurry = Math.Clamp((queueItem.Count - dropItem_MinCount) / (dropItem_MaxCount - dropItem_MinCount), 0, 1);
        return float.Lerp(dropItem_SlowInterval, dropItem_FastInterval, hurry);
    }

    /// <summary>
    /// Offers the next piece. Meanwhile the player may have put on something better, or that piece itself: then there only is a line
    /// about it.
    /// </summary>
    private void CreateQuickChangeItem()
    {
        var offer = queueQuickChangeItem.Dequeue();
        var gain = GainOfHeld(offer.itemUID);
        if (gain <= 0)
        {
            queueItem.Enqueue(offer);
            return;
        }
        quickChangeItem.SetData(offer, queingQuickChangeWaitTime, gain, OnDestroyQuickChangeItem);
        quickChangeItem.Owner.SetActive(true);
        quickChangeItemDic[offer.itemUID] = quickChangeItem;
    }

    /// <summary>The newest line stands on top; it pushes the others down, and the oldest away.</summary>
    private void CreateItem()
    {
        var item = queueItem.Dequeue();
        if (consumeDropItemQueue.Count(static line => !line.desolve) >= dropItem_DisappearCount) consumeDropItemQueue.Find(static line => !line.desolve)!.Disappear();
        if (consumeDropItemQueue.Count >= dropItem_ImmediateRemoveCount) consumeDropItemQueue[0].DestroyObject();

        var line = poolQueue.TryDequeue(out var used) ? used : _entry.Copy(itemTrans.Transform);
        line.Transform.SetAsFirstSibling();
        line.SetData(item, queingWaitTime, 0, OnDestroyConsumeItem);
        line.Owner.SetActive(true);
        // A long name makes it higher.
        Host.Current.Layout.Rebuild(line.Rect);
        line.Rect.AnchoredPosition = itemTrans.CalculateFirstPosition(line.Rect);
        consumeDropItemQueue.Add(line);
        itemTrans.ResetCacheTransformChildren(immediate: true);
        itemTrans.Sorting();
    }

    private void OnDestroyConsumeItem(QuickChangeItem line, ItemUid uid)
    {
        line.Owner.SetActive(false);
        poolQueue.Enqueue(line);
        consumeDropItemQueue.Remove(line);
    }

    /// <summary>Makes room for the next offer.</summary>
    private void OnDestroyQuickChangeItem(QuickChangeItem offer, ItemUid uid)
    {
        quickChangeItemDic.Remove(uid);
        offer.Owner.SetActive(false);
    }
}
