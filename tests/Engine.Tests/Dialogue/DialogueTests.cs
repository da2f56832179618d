/*
 * Tests dialogue scripts, the writer that types their lines, and the filling in of variables and
 * tags. A script runs a block, a child object whose commands are entered one after the other, each
 * handing on with Continue. The small commands at the end cover the ways this can go: Step
 * continues at once, Held waits for Release, and Jump starts another block instead.
 */
using Engine.Dialogue;
using Engine.Tests.UI;
using Engine.Text;

namespace Engine.Tests.Dialogue;

public sealed partial class DialogueTests : CanvasHost
{
    [Fact]
    public void ABlockGoesOnWhenItsCommandSaysSoAndMayLeadToAnother()
    {
        var script = new SceneObject("talk").AddComponent<DialogueScript>();
        var first = AddBlock(script, "First", 3000);
        AddBlock(script, "Second", 1);
        var wait = first.AddComponent<Held>();
        first.AddComponent<Jump>();
        var ended = 0;
        script.Ended.Add(() => ended++);

        Assert.False(script.Run("Missing"));
        Assert.True(script.Run());
        // The 3000 steps all ran inside the call to Run, and the script now rests at the command
        // that waits.
        Assert.Equal((3000, true, 0), (Step.Count, script.IsRunning, ended));
        wait.Release();
        // Jump leads to the one step of the second block. The end is told once for the whole run,
        // not once for each block.
        Assert.Equal((3001, false, 1), (Step.Count, script.IsRunning, ended));

        script.Run();
        script.Stop();
        // A command released after the stop must not move the script: the count stays at 3001 +
        // 3000, and no second end is told.
        wait.Release();
        Assert.Equal((6001, true, 1), (Step.Count, wait.WasStopped, ended));
    }

    [Fact]
    public void ALineIsTypedAndATapFirstShowsItWhole()
    {
        var text = Add<RichText>(0, 0, 400, 40);
        var writer = text.Owner.AddComponent<TypingWriter>();
        (writer.Text, writer.LettersPerSecond) = (text, 60);
        var done = 0;
        writer.Write(new SpokenLine("The tide is <b>late</b> tonight."), () => done++);
        Frames(6);
        // Six frames are a tenth of a second, which is about 6 letters at 60 a second.
        Assert.InRange(text.VisibleCharacters, 4, 7);
        writer.Tap();
        // The first tap only shows the rest. The line counts as done with the second.
        Assert.Equal((int.MaxValue, true, 0), (text.VisibleCharacters, writer.IsWaitingForTap, done));
        writer.Tap();
        Assert.Equal(1, done);

        writer.Write(new SpokenLine(" Again.") { Extends = true, WaitsForTap = false }, () => done++);
        // An extending line starts behind the 25 letters already shown, with tags not counted,
        // instead of typing them again.
        Assert.InRange(text.VisibleCharacters, 20, 30);
        // Seven letters need about seven frames, and as the line waits for no tap it ends by
        // itself.
        Frames(15);
        Assert.Equal(2, done);
    }

    [Fact]
    public void TextsTakeInVariablesAndTheSignsOfTags()
    {
        var script = new SceneObject("talk").AddComponent<DialogueScript>();
        script.SetVariable("port", "Lanternreach");
        // A name without a variable stays as it was written.
        Assert.Equal("To Lanternreach, {$who}!", script.Fill("To {$port}, {$who}!"));
        var tag = new SceneObject("tag").AddComponent<DialogueTag>();
        (tag.Begin, tag.BeginMarkup, tag.End, tag.EndMarkup) = ("[[", "<b>", "]]", "</b>");
        Assert.Equal("a <b>b</b>", DialogueTag.Apply("a [[b]]"));
        tag.Owner.SetActive(false);
        // Apply takes its tags from the active objects, so a tag that is switched off changes
        // nothing.
        Assert.Equal("a [[b]]", DialogueTag.Apply("a [[b]]"));
    }

    private static SceneObject AddBlock(DialogueScript script, string name, int steps)
    {
        // The count is static and shared by the tests, so blocks have to be added before the
        // script runs.
        Step.Count = 0;
        var block = new SceneObject(name, script.Transform);
        for (var i = 0; i < steps; i++) block.AddComponent<Step>();
        return block;
    }

    private sealed partial class Step : DialogueCommand
    {
        public static int Count { get; set; }

        protected override void OnEnter()
        {
            Count++;
            Continue();
        }
    }

    private sealed partial class Held : DialogueCommand
    {
        public bool WasStopped { get; private set; }

        public void Release() => Continue();

        protected override void OnEnter() { }

        protected override void OnStopped() => WasStopped = true;
    }

    private sealed partial class Jump : DialogueCommand
    {
        protected override void OnEnter() => Script.Run("Second");
    }
}
