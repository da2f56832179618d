/*
 * Checks the queue that brings jobs and awaits back to the main thread. Jobs are posted to the
 * host and run when Frames advances it, and the order in which they write to the shared list is
 * what the tests compare.
 */
namespace Engine.Tests.Frame;

public sealed class MainThreadTests : HeadlessHost
{
    private readonly List<string> _heard = [];

    [Fact]
    public void JobsRunInOrderOnceAFrameAndFailAlone()
    {
        Host.MainThread.Post(_ => _heard.Add("first"), null);
        // The error stays with its own job: the next one still runs in the same frame.
        Host.MainThread.Post(_ => throw new InvalidOperationException("must not stop the next"), null);
        Host.MainThread.Post(_ => Again(), null);
        Frames(1);
        Assert.Equal(["first", "again"], _heard);
        // A job posted while the queue runs waits for the next frame, so two frames add "again"
        // twice.
        Frames(2);
        Assert.Equal(["first", "again", "again", "again"], _heard);

        // Posting itself anew must not keep the frame from going on.
        void Again()
        {
            _heard.Add("again");
            Host.MainThread.Post(_ => Again(), null);
        }
    }

    [Fact]
    public void JobsBehindAChangeOfSceneWaitForTheNextFrame()
    {
        Host.MainThread.Post(_ =>
        {
            _heard.Add("scene");
            // Holds back the jobs already queued behind this one. They keep their place, so the
            // one posted after the frame comes last.
            Host.MainThread.LetRestWait();
        }, null);
        Host.MainThread.Post(_ => _heard.Add("push"), null);
        Host.MainThread.Post(_ => _heard.Add("next push"), null);
        Frames(1);
        Assert.Equal(["scene"], _heard);
        Host.MainThread.Post(_ => _heard.Add("last push"), null);
        Frames(1);
        Assert.Equal(["scene", "push", "next push", "last push"], _heard);
    }

    [Fact]
    public void AnAwaitGoesOnInsideTheCallThatCompletesItsTask()
    {
        var reply = new TaskCompletionSource<string>();
        // Runs up to its await at once, so it is already waiting when the reply is set.
        _ = Wait();
        Host.MainThread.Post(_ =>
        {
            // The waiting method goes on inside this call, which puts "reply" before "after
            // reply". Were it posted as a job, it would come after "push".
            reply.SetResult("reply");
            _heard.Add("after reply");
        }, null);
        Host.MainThread.Post(_ => _heard.Add("push"), null);
        Frames(1);
        Assert.Equal(["reply", "after reply", "push"], _heard);

        async Task Wait() => _heard.Add(await reply.Task);
    }

    [Fact]
    public void AnAwaitBegunHereComesBackFromOtherThreads()
    {
        var thread = Environment.CurrentManagedThreadId;
        var done = Work();
        // Frames must keep running, since the way back to this thread leads through them. The
        // limit of 1000 ends the loop if the work never completes.
        for (var i = 0; i < 1000 && !done.IsCompleted; i++)
        {
            Frames(1);
            Thread.Sleep(1);
        }
        Assert.Equal(thread, done.Result);

        static async Task<int> Work()
        {
            await Task.Run(() => Thread.Sleep(1));
            return Environment.CurrentManagedThreadId;
        }
    }
}
