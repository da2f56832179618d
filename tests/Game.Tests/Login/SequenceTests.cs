/*
 * Checks how QXLoginSequence moves through its steps, using steps that only note that they ran. A
 * test sets a step's status by hand, calls Update and asks Take which steps have run since the
 * last question.
 */
namespace Game.Tests.Login;

public class SequenceTests
{
    private readonly QXLoginSequence _sequence = new();
    private readonly List<string> _runs = [];

    [Fact]
    public void Steps_follow_each_other_repeat_jump_and_complete()
    {
        var (first, second) = (Step(LoginSequence.CheckVersion), Step(LoginSequence.Terms));
        _sequence.Initialize([first, second, Step(LoginSequence.DownloadAssetBundle), Step(LoginSequence.ReadTables)]);
        // Initialize runs the first step itself, before any Update.
        Assert.Equal("CheckVersion", Take());
        _sequence.Update(0);
        // A step that has not finished is left alone and not run a second time.
        Assert.Equal("", Take());

        first.status = LoginTaskStatus.Retry;
        _sequence.Update(0);
        Assert.Equal("CheckVersion", Take());

        first.status = LoginTaskStatus.Succeeded;
        _sequence.Update(0);
        Assert.Equal("Terms", Take());

        (second.status, second.nextSequence) = (LoginTaskStatus.Succeeded, LoginSequence.ReadTables);
        _sequence.Update(0);
        // The step's own nextSequence goes before the list order, so DownloadAssetBundle is passed
        // over.
        Assert.Equal("ReadTables", Take());

        _sequence.currentTask!.status = LoginTaskStatus.Succeeded;
        _sequence.Update(0);
        Assert.True(_sequence.IsTasksCompleted);
        _sequence.Update(0);
        // Completion is reported by the update after the last success; one more leaves no current
        // step.
        Assert.Null(_sequence.currentTask);
    }

    [Theory]
    [InlineData(LoginTaskStatus.Failed, LoginSequence.None)]
    [InlineData(LoginTaskStatus.Succeeded, LoginSequence.SDKLogin)]
    public void A_failure_and_a_step_that_is_not_there_end_it(LoginTaskStatus status, LoginSequence next)
    {
        _sequence.Initialize([Step(LoginSequence.Terms), Step(LoginSequence.ReadTables)]);
        (_sequence.currentTask!.status, _sequence.currentTask.nextSequence) = (status, next);
        // Further updates must not revive the sequence. SDKLogin is not in the list, so success
        // leading there ends it just as a failure does, without completing.
        for (var frame = 0; frame < 3; frame++) _sequence.Update(0);
        Assert.Equal("Terms", Take());
        Assert.False(_sequence.IsTasksCompleted);
        Assert.Null(_sequence.currentTask);
    }

    private Noted Step(LoginSequence id) => new(id, _runs);

    private string Take()
    {
        var taken = string.Join(' ', _runs);
        _runs.Clear();
        return taken;
    }

    private sealed class Noted(LoginSequence id, List<string> runs) : LoginTask
    {
        public override LoginSequence sequence => id;

        public override void Run()
        {
            base.Run();
            runs.Add(id.ToString());
        }
    }
}
