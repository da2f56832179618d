using ZozivuVIR;
using ZozivuVIR.StreamExtensions;

namespace Rpc.Sample;

/// <summary>The server's side of the interface that <see cref="EchoPrx"/> calls.</summary>
public sealed class Echo : ObjectImpl
{
    private readonly List<WatcherPrx> _watchers = [];

    public override int IFaceId => EchoPrx.InterfaceId;

    /// <summary>How many notes have arrived.</summary>
    public int Notes { get; private set; }

    public override void Dispatch__(ref BinaryReader reader, Current current)
    {
        switch (current.OperationId)
        {
            case EchoPrx.NoteId:
                Notes++;
                var number = reader.ReadInt32();
                foreach (var watcher in _watchers) watcher.OnNote(number);
                break;
            case EchoPrx.RepeatId:
                Answer(BeginReply(current), reader.ReadInt32(), reader.ReadDecryptString());
                break;
            case EchoPrx.RepeatLaterId:
                AnswerLater(BeginReply(current), reader.ReadInt32(), reader.ReadDecryptString());
                break;
            case EchoPrx.CountNotesId:
                Answer(BeginReply(current), Notes, "");
                break;
            case EchoPrx.WatchId:
                _watchers.Add(reader.ReadProxy<WatcherPrx>(current.Transceiver));
                Answer(BeginReply(current), _watchers.Count, "");
                break;
            case EchoPrx.FailId:
                BeginReply(current)?.Send(new InvalidOperationException("refused"));
                break;
            case EchoPrx.AnswerThenFailId:
                var reply = BeginReply(current);
                Answer(reply, 1, "answered");
                reply?.Send(new InvalidOperationException("failed after the answer"));
                break;
            case EchoPrx.AnswerHalfId:
                BeginReply(current)?.Send(1, static (writer, number) => writer.Write(number));
                break;
            case EchoPrx.IgnoreId:
                break;
            default:
                throw new OperationNotExistException();
        }
    }

    private static async void AnswerLater(TwowayResponseAsync? reply, int number, string text)
    {
        await Task.Yield();
        Answer(reply, number, text);
    }

    private static void Answer(TwowayResponseAsync? reply, int number, string text) => reply?.Send((number, text), static (writer, results) =>
    {
        writer.Write(results.number);
        results.text.EncryptToStream(writer);
    });
}
