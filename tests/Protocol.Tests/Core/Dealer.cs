/*
 * Serves as the market in tests: Search answers according to the name it is given, Join calls
 * back, and all operations left unwritten end in Unwritten, which notes their names and lets the
 * empty answer go out.
 */
using Samples;
using ZozivuVIR;

namespace Protocol.Tests.Core;

/// <summary>Carries out some operations of the market and answers the others with nothing.</summary>
internal sealed class Dealer : MarketOverride_
{
    public List<string> Left { get; } = [];

    public MarketCallbackPrx? Caller { get; private set; }

    public override void Search(string name, Signal? signal, List<Signal> signals, Step[]? steps, Route route, DateTime date,
        Delegate_Search__out__ return_action__, Current current__)
    {
        if (name == "fail") throw new InvalidOperationException("refused");
        var bag = new Bag();
        (bag.exp.eflag, bag.exp.value) = (eDirtyFlag.TRANSPORT, date.Ticks);
        // An empty name answers with nulls, to show what the caller gets for missing results. Any
        // other name but "fail" needs steps that are not null, as their length goes into the
        // answer.
        if (name == "") return_action__(Code.Failure, Mood.Calm, null!, null!, null!, null, default);
        else return_action__(Code.Success, Mood.Happy, bag, [signal!, .. signals], name + steps?.Length, [steps!.Length], route);
    }

    public override void Join(MarketCallbackPrx callback, Delegate_Join__out__ return_action__, Current current__)
    {
        Caller = callback;
        // The push is sent before the answer, so the caller has it by the time Join returns.
        callback.OnUpdateBattlePower(5, 1200);
        return_action__(Code.Success, new MarketPrx(null, new Endpoint("tcp: -s 5 -k 6 -h 10.0.0.2 -p 3000"), false));
    }

    protected override void Unwritten(string operation, Action answer, Current current)
    {
        Left.Add(operation);
        answer();
    }
}
