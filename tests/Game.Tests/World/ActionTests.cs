/*
 * Runs two actions through their manager and compares the order of the recorded callbacks. Pauses
 * arrive by tag, and an action with several tags goes on only when each pause has been matched by
 * a resume.
 */
namespace Game.Tests.World;

public class ActionTests : GameHost
{
    [Fact]
    public void Pauses_are_counted_and_end_with_the_action()
    {
        var actions = new QXActionManager<string>();
        actions.InitAction("owner");
        var (walk, rest) = (actions.AddAction<Walk>(), actions.AddAction<Rest>());
        // Both actions derive from this class, yet neither is found: a base class does not match.
        Assert.Null(actions.FindAction<Tagged>());

        // Nothing runs yet, so this pause is not kept: the action enters without being paused, and
        // the second run call below changes nothing.
        actions.PauseTag(1);
        walk.RunAction();
        walk.RunAction();
        actions.PauseTag(1);
        actions.PauseTag(2);
        actions.ResumeTag(1);
        // Tags 1 and 2 have each paused the action and one resume is outstanding, so no update is
        // recorded.
        actions.Update();
        actions.ResumeTag(2);
        actions.Update();
        actions.PauseTag(1);
        actions.StopActionByTag(2);
        walk.StopAction();
        // Stopping has dropped the open pause, so the new run is updated at once; the resume below
        // therefore finds no partner and is logged.
        walk.RunAction();
        actions.Update();
        Assert.Equal("enter pause resume update pause exit enter update", string.Join(' ', walk.Calls));
        Assert.Empty(rest.Calls);

        actions.ResumeTag(1);
        Assert.Single(Logged, line => line.Text.StartsWith("Wrong Match Resume") && line.Text.EndsWith("owner"));
    }

    public abstract class Tagged : QXAction<string>
    {
        public List<string> Calls { get; } = [];

        public override void OnEnterAcion() => Calls.Add("enter");

        public override void OnExitAction() => Calls.Add("exit");

        public override void OnPauseAction() => Calls.Add("pause");

        public override void OnResumeAction() => Calls.Add("resume");

        public override void OnUpdate() => Calls.Add("update");
    }

    public class Walk : Tagged
    {
        public Walk() => ActionTag = [1, 2];
    }

    public class Rest : Tagged;
}
