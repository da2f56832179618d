using System.Collections;

namespace Game;

/// <summary>Plays a conversation in a language of one's choice.</summary>
[Waiting("Developers put it into scenes of their own.")]
public sealed partial class ConversationTester : Component
{
    private const float Delay = 2;

    public DeviceLanguage language = DeviceLanguage.Korean;

    /// <summary>The group of its lines.</summary>
    public int conversation;

    protected override void OnStarted() => StartRoutine(Play());

    private IEnumerator Play()
    {
        Global.DataManager.Language = language;
        // Texts are read in one language only.
        var tables = new ReadTableList();
        Global.DataManager.ReadTables(tables);
        tables.RunAll();
        yield return Wait.Seconds(Delay);
        if (conversation > 0) Global.QuestManager.OpenConversationBox(conversation, null);
    }
}
