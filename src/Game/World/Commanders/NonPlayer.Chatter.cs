using System.Collections;
using TBL.NPCTable;
using UIExtension;

namespace Game;

public partial class NonPlayer
{
    private const float SecondsOfBubble = 3;
    private const int ChanceToSpeak = 90;

    /// <summary>Lines that would make no sense once the story is told stand a second time, with their number raised by this.</summary>
    private const short AfterTheStory = 900;

    private ScriptGroup? Lines
    {
        get
        {
            var usual = _tbl_npc!.NormalScriptGroup;
            return ScriptGroup.Map_.TryGetValue((short)(usual + AfterTheStory), out var later) && Story.IsTold ? later : ScriptGroup.Map_.GetValueOrDefault(usual);
        }
    }

    /// <summary>Says one of the person's lines now and then, for as long as it lives, but not behind a lesson.</summary>
    private IEnumerator Chatter()
    {
        var delay = new Delay();
        while (true)
        {
            if (!Global.TutorialManager.IsPlaying() && Dice.Range(0, 100) <= ChanceToSpeak && Plates is { } plates && Lines is { } script)
            {
                var count = QuestHelper.GetObjectiveCount(script.MessageID);
                if (count == 0) yield break;
                plates.ShowBubble(this, TextExtension.GetMessageText(script.MessageID[Dice.Range(0, count)]), SecondsOfBubble);
                yield return delay.For(SecondsOfBubble);
            }
            yield return delay.For(Dice.Range(5f, 10f));
        }
    }
}
