using System.Buffers.Binary;
using System.Net;
using ZozivuVIR.StreamExtensions;

namespace ZozivuVIR;

// What arrives: whole frames are cut out of the received bytes. Pings and requests for objects that are not there are answered
// at once; everything else becomes a job of the main thread.
public abstract partial class Transceiver
{
    private const int LengthSize = sizeof(int), SmallestFrame = 6;

    /// <summary>
    /// Handles every whole frame between the two positions, or as many as the peer may send now, and returns where the next one begins.
    /// </summary>
    /// <exception cref="InvalidDataException">These are no frames: where the next one begins cannot be known.</exception>
    protected int ReadProcess(byte[] bytes, int start, int end, IPEndPoint remote)
    {
        while (end - start >= SmallestFrame && !IsDisposed)
        {
            var length = BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(start));
            if (length is < 2 or > FrameHeader.MaxLength) throw new InvalidDataException($"A frame cannot have {length} bytes.");
            var next = start + LengthSize + length;
            if (next > end || !MayRead(length)) break;
            var body = start + LengthSize + 1;
            var (isCompressed, mode) = (bytes[start + LengthSize], (PacketMode)bytes[body]);
            if (isCompressed > (adapter.UsingCompress ? 1 : 0) || isCompressed == 0 && mode is 0 or > PacketMode.HandshakeResponse)
                throw new InvalidDataException($"There is no frame of kind {isCompressed}, {mode}.");
            try
            {
                Handle(isCompressed == 0 ? new BinaryReader(bytes, body, next) : Decompress(bytes.AsSpan(body, length - 1)), remote);
            }
            catch (ConnectLostException)
            {
                // The connection ended meanwhile; nobody waits for the answer.
            }
            catch (Exception exception)
            {
                Log.Error($"A frame from {remote} is dropped", exception);
            }
            start = next;
        }
        return start;
    }

    /// <summary>Asked for each frame; one that may not be read yet stays where it is.</summary>
    protected virtual bool MayRead(int length) => true;

    private static BinaryReader Decompress(ReadOnlySpan<byte> content) =>
        new(Util.Decompress(content[sizeof(int)..], BinaryPrimitives.ReadInt32LittleEndian(content)));

    private void Handle(BinaryReader reader, IPEndPoint remote)
    {
        switch ((PacketMode)reader.ReadByte())
        {
            case PacketMode.TwowayRequest:
                HandleRequest(ref reader, remote, reader.ReadInt64());
                break;
            case PacketMode.OnewayRequest:
                HandleRequest(ref reader, remote, transactionId: 0);
                break;
            case PacketMode.TwowayResponse:
                var transactionId = reader.ReadInt64();
                if (TakeWaiting(transactionId) is { } call) GameThreadJobWorker.AddJob(GameThreadJobWorker.Rent().Response(call, ref reader));
                else if (!IsDisposed) Log.Error($"not exist transactionId:{transactionId}");
                break;
            case PacketMode.Ping:
                ReportHeartbeat();
                Send<object?>(FrameHeader.HeartBeat(PacketMode.Pong), null, null, remote);
                break;
            case PacketMode.Pong:
                ReportHeartbeat();
                break;
        }
    }

    private void HandleRequest(ref BinaryReader reader, IPEndPoint remote, long transactionId)
    {
        var servant = adapter.Find(reader.ReadUInt32());
        var operationId = reader.ReadUInt32();
        var key = reader.ReadInt32();
        if (transactionId != 0 && servant == null)
        {
            Send(FrameHeader.Response(transactionId, ResponseType.Exception), nameof(ObjectNotExistException),
                static (writer, message) => message.EncryptToStream(writer), remote);
        }
        else if (transactionId != 0 && operationId == ObjectPrxHelperBase.PingOperationId)
        {
            Send(FrameHeader.Response(transactionId, ResponseType.Success), servant!.Ping(), static (writer, answer) =>
            {
                writer.Write(answer.Item1);
                writer.Write(answer.Item2);
            }, remote);
        }
        else if (servant?.Key__ == key)
        {
            var current = new Current(this, remote, operationId, transactionId);
            GameThreadJobWorker.AddJob(GameThreadJobWorker.Rent().Request(servant, current, ref reader));
        }
    }
}
