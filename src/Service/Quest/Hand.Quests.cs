using DB.game;
using TBL.ItemTable;
using TBL.Quest;

namespace Service;

// Quests of a character.
internal sealed partial class Hand
{
    /// <summary>
    /// Counts something that happened for all quests whose task it is, and for missions and achievements. Whoever carries out a forge's work, a dungeon's end and the like
    /// calls this there, so that a quest that asks for it needs nothing but rows.
    /// </summary>
    /// <param name="id">The row of the monster, thing or dungeon. Tasks that name none count every one.</param>
    public void Advance(eQuestObjectiveTargetType what, int id = 0, int count = 1)
    {
        Advance(task => task.ObjectiveType == what && IsMeant(task, id), count);
        Tally(MissionKinds.ForAchievements(what), count, id);
    }

    /// <summary>The same for what the tasks themselves tell best.</summary>
    public void Advance(Predicate<QuestTask> isMeant, int count = 1)
    {
        foreach (var quest in Tables.quest)
            if (quest is { IsTaskComplete: false, tbl_questTask: { } task } && isMeant(task))
                (quest.quantity, quest.update_date) = (Math.Min(quest.quantity + count, task.ObjectiveQuantity), deed.Now);
    }

    /// <summary>A monster was beaten. What it carries for a quest it may not have with it.</summary>
    public void AdvanceHunt(int monster, int zone) => Advance(task => task.CountsIn(zone) && task.ObjectiveType switch
    {
        eQuestObjectiveTargetType.Clear => IsMeant(task, monster),
        eQuestObjectiveTargetType.Get_Item => IsMeant(task, monster) && (task.ObjectiveGetProb <= 0 || deed.Random.NextSingle() < task.ObjectiveGetProb),
        _ => false,
    });

    public t_quest BeginQuest(int id)
    {
        var quest = new t_quest { id = id, is_new = true, update_date = deed.Now };
        Tables.quest.Add(quest);
        CountWhatStands(quest);
        return quest;
    }

    /// <summary>Leads a quest on to its next task.</summary>
    public void GoOn(t_quest quest)
    {
        (quest.task_index, quest.quantity, quest.update_date) = (quest.task_index + 1, 0, deed.Now);
        CountWhatStands(quest);
    }

    /// <summary>Whoever fights on has left the battles behind that his quests first asked for, and a day has few more of them.</summary>
    public void GoOnWithBattles()
    {
        foreach (var quest in Tables.quest)
            if (quest is { IsTaskComplete: true, tbl_questTask: { } done } && IsBattle(done)
                && QuestTask.Map_.TryGetValue(quest.tbl_quest?.TaskID.ElementAtOrDefault(quest.task_index + 1) ?? 0, out var next) && IsBattle(next)) GoOn(quest);
    }

    /// <summary>
    /// What was done before anybody asked counts where it may be impossible to do again: a first guardian that walks along already cannot be
    /// asked to, and whoever joined it is gone. Some hunts count, too.
    /// </summary>
    public void CountWhatStands(t_quest quest)
    {
        if (quest is not { IsTaskComplete: false, tbl_questTask: { } task }) return;
        var stands = task.ObjectiveType switch
        {
            eQuestObjectiveTargetType.GuardianEquipment => Tables.guardianList.Exists(guardian => guardian.guardian_uid == Tables.guardianInfo.equip_guardian_uid && IsMeant(task, guardian.id)),
            eQuestObjectiveTargetType.GuardianLevelUp => Tables.guardianList.Exists(guardian => guardian.IsImportant && IsMeant(task, guardian.id)),
            // Whoever has come to the floor that is too much for him passes no others for days.
            eQuestObjectiveTargetType.Velmarch => Tables.pve_velmarch_info.Where(block => block.expire_date > deed.Now)
                .Sum(static block => block.reward.Count(static passed => passed != eVelmarchReward.None)) >= task.ObjectiveQuantity,
            _ => false,
        };
        var done = stands ? task.ObjectiveQuantity : quest.tbl_quest is { } group ? Math.Min(EarlierHunt.CountFor(Tables, group, task), task.ObjectiveQuantity) : 0;
        if (done > 0) (quest.quantity, quest.update_date) = (done, deed.Now);
    }

    /// <summary>Quests may begin with a talk: in a battle nobody has time for it, and its end would cut it off. They begin once the character is back.</summary>
    public bool HasTimeForQuests => deed.Service.FindPlayer(character.Uid) is not { Field: null or { HasTimeForQuests: false } };

    /// <summary>
    /// Begins the quests that nobody offers, for whoever is strong enough: the story goes on where the last one was done, also when it was
    /// written only later, and events come by themselves.
    /// </summary>
    public void BeginDueQuests()
    {
        foreach (var row in QuestGroup.Array_)
            if (IsDue(row) && !Tables.quest.Exists(quest => quest.id == row.QuestID) && !Tables.ClearQuest(row.QuestID)) BeginQuest(row.QuestID);
    }

    public void MarkCleared(int quest)
    {
        var block = Tables.quest_clear.Find(static block => Array.IndexOf(block.quest_id, 0) >= 0);
        if (block == null) Tables.quest_clear.Add(block = new t_quest_clear { pos = Tables.quest_clear.Count });
        block.quest_id[Array.IndexOf(block.quest_id, 0)] = quest;
        block.update_date = deed.Now;
    }

    /// <summary>For a new character that begins amid the story: it has what the quests before have brought, and is as strong as this one asks for.</summary>
    public void SkipStoryTo(int quest)
    {
        if (!QuestGroup.Map_.TryGetValue(quest, out var wanted)) return;
        var reward = Reward(eRewardReasonType.QuestClear);
        for (var before = wanted; QuestGroup.Map_.TryGetValue(before.RequireClearQuest, out before);)
        {
            reward.AddFixed(before.RewardID);
            MarkCleared(before.QuestID);
        }
        // Who begins with a side quest has nothing else to do.
        if (wanted.QuestType != eQuestType.Main)
            foreach (var other in QuestGroup.Array_)
                if (other != wanted && other.QuestType != eQuestType.Sub && !Tables.ClearQuest(other.QuestID)) MarkCleared(other.QuestID);
        Tables.quest.Clear();
        BeginQuest(quest);

        Tables.character.level = (short)Math.Max(deed.Service.Options.Level, wanted.RequireLevel);
        Tables.exp.value = Character.BeginOfLevel(Tables);
        // It has heard how these open.
        BeginDueQuests();
        FirstSkills.CatchUp(Tables);
        WearOrdinaryThings();
    }

    /// <summary>What the fields leave to somebody of this level.</summary>
    private void WearOrdinaryThings()
    {
        const int Ordinary = 2;
        Tables.inventory.AddRange(Tables.equipment);
        Tables.equipment.Clear();
        var fitting = EquipItem.Array_.Where(row => row.RequireLv <= Tables.character.level && Item.Map_[row.ID].Grade <= Ordinary
            && (row.EquipClassType == eCharacterClassType.None || row.EquipClassType == Tables.class_type));
        foreach (var slot in fitting.GroupBy(static row => row.EquipSlot))
            if (Give(slot.MaxBy(static row => row.RequireLv)!.ID, 1) is t_equip_item piece && Tables.inventory.Remove(piece)) Tables.equipment.Add(piece);
    }

    private bool IsDue(QuestGroup row) => row.RequireLevel <= Tables.character.level && row.QuestType switch
    {
        eQuestType.Main => row == QuestGroup.Array_[0] || row.RequireClearQuest > 0 && Tables.ClearQuest(row.RequireClearQuest),
        eQuestType.Event => row.RequireClearQuest <= 0 || Tables.ClearQuest(row.RequireClearQuest),
        _ => false,
    };

    private static bool IsBattle(QuestTask task) => task.ObjectiveType is eQuestObjectiveTargetType.PvpEntrance
        or eQuestObjectiveTargetType.PvP_Total_Kill_Quantity or eQuestObjectiveTargetType.PvP_ClassType_Kill_Quantity;

    private static bool IsMeant(QuestTask task, int id) => !Array.Exists(task.ObjectiveID, static wanted => wanted > 0) || task.ObjectiveID.Contains(id);
}
