/*
 * Sends each push as one value under its own operation id, by which the receiving object knows
 * what to read; Watcher takes only OnNoteId.
 */
using ZozivuVIR;
using ZozivuVIR.StreamExtensions;

namespace Rpc.Sample;

/// <summary>With it the server pushes notes to a client.</summary>
public sealed class WatcherPrx : ObjectPrxHelperBase
{
    public const uint OnNoteId = 1, OnTextId = 2;

    public void OnNote(int number) => Notify("OnNote", OnNoteId, number, static (writer, number) => writer.Write(number));

    public void OnText(string text) => Notify("OnText", OnTextId, text, static (writer, text) => text.EncryptToStream(writer));
}
