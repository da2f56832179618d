/*
 * Builds the quest exhibits and the start that the mission and shop pages also build on.
 * Quests.Start runs Client.Start, reads the tables, sets up the message texts and the character's
 * class, and returns the UIManager.
 */
using DB.game;
using Engine;
using Game;
using OutGame;
using TBL.Quest;

namespace Gallery.Widgets;

[Exhibit("quest-reward", "What a quest has given")]
internal static class QuestReward
{
    private const int Crab = 103;

    public static void Build(Stage stage)
    {
        var popup = Quests.Start(stage).OpenUI<UIQuestCompletePopup>(false)!;
        // The reward is an empty RewardInfo; only the quest id is given.
        popup.Init(Crab, new RewardInfo());
        popup.Show(static () => { });
    }
}

[Exhibit("quest", "A quest in detail")]
internal static class QuestInDetail
{
    private const int Hills = 108;

    /// <summary>
    /// The receiver is evaluated before the argument, so Quests.Start has read the quest table when
    /// row 108 is looked up.
    /// </summary>
    public static void Build(Stage stage) => Quests.Start(stage).OpenUI<UIQuestViewerPopup>(false)!.SelectGroup(
        new QuestInfo { quest = new t_quest { id = Hills, task_index = 1, quantity = 4 }, tblQuestGroup = QuestGroup.Map_[Hills] });
}

internal static class Quests
{
    public static UIManager Start(Stage stage)
    {
        var screens = Client.Start(stage);
        Client.Read<TBL.Quest.Loader>();
        Client.Read<TBL.Message_Quest.Loader>();
        Client.Read<TBL.RewardTable.Loader>();
        Client.Read<TBL.Title.Loader>();
        Client.Read<TBL.ExpTable.Loader>();
        Client.Read<TBL.WorldMap.Loader>();
        // Comes after the Message_Quest table is read.
        UIExtension.TextExtension.InitMessageTables();
        Global.DataManager.GameDataTable.character.class_type = eCharacterClassType.Varnoth;
        return screens;
    }
}
