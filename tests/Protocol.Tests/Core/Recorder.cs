/*
 * Queues one line of hex text for each request dispatched to it, in order of arrival. Next hands
 * out the oldest line, or waits until a request comes, so a test can await it before or after
 * sending.
 */
using System.Threading.Channels;
using ZozivuVIR;

namespace Protocol.Tests.Core;

/// <summary>Keeps the operation id and the argument bytes of each request.</summary>
internal sealed class Recorder : ObjectImpl
{
    private readonly Channel<string> _requests = System.Threading.Channels.Channel.CreateUnbounded<string>();

    public override int IFaceId => 0;

    public Task<string> Next => _requests.Reader.ReadAsync().AsTask();

    public override void Dispatch__(ref BinaryReader reader, Current current) =>
        _requests.Writer.TryWrite($"{current.OperationId:X8} {Convert.ToHexString(reader.ReadBytes(reader.Remaining))}");
}
