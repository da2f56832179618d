using System.Buffers.Binary;
using System.Net;
using ZozivuVIR.StreamExtensions;

namespace ZozivuVIR;

// What arrives: whole frames are cut out of the received bytes. Pings and requests for objects that are not there are answered
// at once; everything else becomes a job of the main thread.
public abstract partial class Transceiver
{
    private const int LengthSize = sizeof(int), SmallestFrame = 6;

    private bool _isLost;

    /// <summary>Handles every whole frame between the two positions and returns where the first incomplete one begins.</summary>
    protected int ReadProcess(byte[] bytes, int start, int end, IPEndPoint remote)
    {
        while (end - start >= SmallestFrame && !IsDisposed)
        {
            var length = BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(start));
            if (length is < 2 or > FrameHeader.MaxLength)
            {
                SkipByte($"a frame of {length} bytes");
                continue;
            }
            var next = start + LengthSize + length;
            if (next > end) break;
            var (compressed, mode) = (bytes[start + LengthSize], bytes[start + LengthSize + 1]);
            if (compressed > 1 || compressed == 0 && mode is < (byte)PacketMode.TwowayRequest or > (byte)PacketMode.HandshakeResponse)
            {
                SkipByte($"a frame of kind {compressed}, {mode}");
                continue;
            }
            _isLost = false;
            // A heartbeat has no body, whatever its length says.
            if (compressed == 0 && mode is (byte)PacketMode.Ping or (byte)PacketMode.Pong) next = start + SmallestFrame;
            try
            {
                if (compressed == 0) Handle(new BinaryReader(bytes, start + LengthSize + 1, next), remote);
                else HandleCompressed(bytes.AsSpan(start + LengthSize + 1, length - 1), remote);
            }
            catch (Exception exception)
            {
                Log.Error($"A frame from {remote} is dropped", exception);
            }
            start = next;
        }
        return start;

        // Frames have no start mark: the search goes on byte by byte, and one line tells of the whole gap.
        void SkipByte(string found)
        {
            start++;
            if (!_isLost) Log.Error($"{remote} sent {found}; skipping to the next frame.");
            _isLost = true;
        }
    }

    private void HandleCompressed(ReadOnlySpan<byte> content, IPEndPoint remote)
    {
        if (!adapter.UsingCompress)
        {
            Log.Error($"{remote} sent a compressed frame, which was not agreed on.");
            Dispose();
            return;
        }
        var body = Util.Decompress(content[sizeof(int)..], BinaryPrimitives.ReadInt32LittleEndian(content));
        Handle(new BinaryReader(body), remote);
    }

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
                else Log.Error($"not exist transactionId:{transactionId}");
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
