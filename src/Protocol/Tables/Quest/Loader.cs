namespace TBL.Quest;

[TableFile(
    typeof(QuestGroup),
    typeof(QuestTask),
    typeof(QuestEvent),
    typeof(Conversation),
    typeof(ThumnailConversation),
    typeof(LevelIconVariation))]
public sealed partial class Loader;
