/*
 * Hands each number that the server pushes to the callback; another operation id than that of a
 * note throws before anything is read.
 */
using ZozivuVIR;

namespace Rpc.Sample;

/// <summary>Takes the notes that the server pushes.</summary>
public sealed class Watcher(Action<int> onNote) : ObjectImpl
{
    public override int IFaceId => 0x0EC40EC5;

    public override void Dispatch__(ref BinaryReader reader, Current current)
    {
        if (current.OperationId != WatcherPrx.OnNoteId) throw new OperationNotExistException();
        onNote(reader.ReadInt32());
    }
}
