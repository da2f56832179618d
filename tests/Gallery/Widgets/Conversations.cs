/*
 * Opens a conversation box for a group of lines and opens it again each time it ends. Show starts
 * the client, reads the further tables, gives the player a class and a name, and then begins the
 * first round. The two exhibits differ only in the group they pass.
 */
using Engine;
using Game;

namespace Gallery.Widgets;

[Exhibit("conversation", "The player and Maud talk about a lamp that has left; click, space and Enter go on")]
internal static class QuestConversation
{
    public static void Build(Stage stage) => Conversations.Show(stage, 100);
}

[Exhibit("conversation-services", "Somebody of the town, and what he does for people")]
internal static class ServiceConversation
{
    public static void Build(Stage stage) => Conversations.Show(stage, 1002);
}

internal static class Conversations
{
    /// <summary>Runs a conversation again and again.</summary>
    public static void Show(Stage stage, int group)
    {
        Client.Start(stage);
        Client.Read<TBL.Quest.Loader>();
        Client.Read<TBL.PlayerTable.Loader>();
        Client.Read<TBL.PathInfoTable.Loader>();
        Client.Read<TBL.NPCTable.Loader>();
        Client.Read<TBL.Reaction.Loader>();
        Client.Read<TBL.ContentsTable.Loader>();
        // The player's class and name are set before the first box opens, since no character has
        // been loaded that could supply them.
        Global.DataManager.GameDataTable.character.class_type = eCharacterClassType.Varnoth;
        Global.DataManager.GameDataTable.character_name.name = "Lis of the Pier";
        Repeat();

        // Repeat hands itself over as the callback, so each round is started by the quest manager
        // when the last one is over, and nothing here ends the chain.
        void Repeat() => Global.QuestManager.OpenConversationBox(group, Repeat);
    }
}
