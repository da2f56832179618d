using DB.game;
using MultiGame;

namespace Game;

// The signs of people who have quests, and the places to which accepted quests lead.
public sealed partial class UIMinimap
{
    /// <summary>Makes the hidden marker of a quest.</summary>
    public bool CreateQuestArea(t_quest? questInfo)
    {
        if (questInfo is null || _iconQuestAreaPrefab == null) return false;
        var area = _iconQuestAreaPrefab.Copy(_BGTransform);
        area.Init(questInfo.id);
        area.OnRemove = () => _questAreaList.RemoveAll(listed => ReferenceEquals(listed, area));
        _questAreaList.Add(area);
        return true;
    }

    /// <summary>Shows a quest's marker as long as there is something to hunt or to use in this zone.</summary>
    public void ChangedQuestArea(t_quest questInfo)
    {
        if (FindQuestArea(questInfo.id) is not { } area) return;
        if (questInfo.tbl_questTask is { ActionType: eObjectActionType.Clear or eObjectActionType.Operate } task && task.TargetZoneID == Ingame.IngameID
            && Global.PathFinder.GetSpecialNodePosition(task.TargetPos, task.TargetZoneID, out _, out var place)) area.SetPosition(CalcWorldToUIPos(place), true);
        else area.Active(false);
    }

    public void RemoveQuestArea(int questId) => DestroyNow(FindQuestArea(questId)?.Owner);

    private void InitializeQuestIcons()
    {
        foreach (var entry in Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick)?.questList ?? [])
            if (entry is { IsAccepted: true, quest: { } quest } && CreateQuestArea(quest)) ChangedQuestArea(quest);
    }

    /// <summary>Icons are made anew whenever names or guilds change, and a name plate tells only of other signs.</summary>
    private static void ShowQuestSign(UIMinimapIcon? icon)
    {
        if (icon && Global.UIManager.FindChildHUD<IngameHudManagerWidget>(eHUDName.ObjectHUD)?.GetWidget(icon.OwnerCommander) is { } plate)
            icon.ChangedQuestIcon(plate.QuestImage);
    }

    private UIMinimapArea? FindQuestArea(int questId) => _questAreaList.Find(area => area.questID == questId);

    private void OnMinimapQuestIconChanged(object[] evt)
    {
        if (!_isLive) return;
        if (evt is [IngameHudWidget { Owner.IsNPC: true } plate, ..]) FindIcon(plate.Owner)?.ChangedQuestIcon(plate.QuestImage);
        else if (evt is [QXInteractProp thing, ..]) ShowAnew(thing);
    }

    private void OnMinimapQuestAreaCreate(object[] evt)
    {
        if (_isLive && evt is [QuestInfo { IsAccepted: true } entry, ..]) CreateQuestArea(entry.quest);
    }

    private void OnMinimapQuestAreaChanged(object[] evt)
    {
        if (_isLive && evt is [t_quest quest, ..]) ChangedQuestArea(quest);
    }

    private void OnMinimapQuestAreaRemove(object[] evt)
    {
        if (_isLive && evt is [int questId, ..]) RemoveQuestArea(questId);
    }
}
