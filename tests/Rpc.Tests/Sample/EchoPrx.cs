using ZozivuVIR;
using ZozivuVIR.StreamExtensions;

namespace Rpc.Sample;

/// <summary>The client's side of a small server interface, in the form that generated proxies have.</summary>
public class EchoPrx : ObjectPrxHelperBase
{
    public const int InterfaceId = 0x0EC40EC4;
    public const uint RepeatId = 1, RepeatLaterId = 2, FailId = 3, AnswerThenFailId = 4, NoteId = 5, WatchId = 6, IgnoreId = 7, CountNotesId = 8, AnswerHalfId = 9;

    public override int IFaceId => InterfaceId;

    /// <summary>Stands for the two kinds of interface: one tells its callers of a loss, the other gives them default values.</summary>
    public bool TellsOfLoss { get; init; }

    protected override bool ThrowsWhenLost => TellsOfLoss;

    public ValueTask<TwowayResponseObject_Repeat__> Repeat(int number, string text) =>
        Call(new TwowayResponseObject_Repeat__(), "Repeat", RepeatId, (number, text), WriteArguments);

    /// <summary>As <see cref="Repeat"/>, answered only after the server has done other things.</summary>
    public ValueTask<TwowayResponseObject_Repeat__> RepeatLater(int number, string text) =>
        Call(new TwowayResponseObject_Repeat__(), "RepeatLater", RepeatLaterId, (number, text), WriteArguments);

    public ValueTask<TwowayResponseObject_Repeat__> Fail() => Call(new TwowayResponseObject_Repeat__(), "Fail", FailId);

    public ValueTask<TwowayResponseObject_Repeat__> AnswerThenFail() =>
        Call(new TwowayResponseObject_Repeat__(), "AnswerThenFail", AnswerThenFailId);

    /// <summary>The answer breaks off after its first value.</summary>
    public ValueTask<TwowayResponseObject_Repeat__> AnswerHalf() => Call(new TwowayResponseObject_Repeat__(), "AnswerHalf", AnswerHalfId);

    /// <summary>Never answered.</summary>
    public ValueTask<TwowayResponseObject_Repeat__> Ignore() => Call(new TwowayResponseObject_Repeat__(), "Ignore", IgnoreId);

    /// <summary>How many notes the server has taken.</summary>
    public ValueTask<TwowayResponseObject_Repeat__> CountNotes() => Call(new TwowayResponseObject_Repeat__(), "CountNotes", CountNotesId);

    /// <summary>Has the server push every later note to <paramref name="watcher"/>.</summary>
    public ValueTask<TwowayResponseObject_Repeat__> Watch(ObjectPrxHelperBase watcher) =>
        Call(new TwowayResponseObject_Repeat__(), "Watch", WatchId, watcher, static (writer, watcher) => writer.Write(watcher));

    public void Note(int number) => Notify("Note", NoteId, number, static (writer, number) => writer.Write(number));

    private static void WriteArguments(BinaryWriter writer, (int Number, string Text) arguments)
    {
        writer.Write(arguments.Number);
        arguments.Text.EncryptToStream(writer);
    }

    public sealed class TwowayResponseObject_Repeat__ : TwowayOutgoingAsync<TwowayResponseObject_Repeat__>
    {
        public int ret__;
        public string text = "";

        protected override void Read(ref BinaryReader reader, Transceiver connection)
        {
            ret__ = reader.ReadInt32();
            text = reader.ReadDecryptString();
        }
    }
}
