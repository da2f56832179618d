using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;

namespace ZozivuVIR;

/// <summary>Asks a STUN server (RFC 3489) from which address a socket's datagrams reach it.</summary>
internal static class StunQuery
{
    private const int HeaderSize = 20, TransactionIdAt = 4, Attempts = 3, TimeoutMilliseconds = 500;
    private const ushort BindingRequest = 0x0001, BindingResponse = 0x0101, MappedAddress = 0x0001;
    private const byte IPv4 = 1;

    /// <summary>The public address and port; null when no answer comes through.</summary>
    public static IPEndPoint? Run(Socket socket, IPEndPoint server)
    {
        var request = new byte[HeaderSize];
        BinaryPrimitives.WriteUInt16BigEndian(request, BindingRequest);
        RandomNumberGenerator.Fill(request.AsSpan(TransactionIdAt));

        var answer = new byte[1024];
        for (var attempt = 0; attempt < Attempts; attempt++)
        {
            socket.SendTo(request, server);
            while (socket.Poll(TimeSpan.FromMilliseconds(TimeoutMilliseconds), SelectMode.SelectRead))
            {
                EndPoint sender = new IPEndPoint(IPAddress.Any, 0);
                var length = socket.ReceiveFrom(answer, ref sender);
                if (sender.Equals(server) && Read(answer.AsSpan(0, length), request) is { } mapped) return mapped;
            }
        }
        return null;
    }

    private static IPEndPoint? Read(ReadOnlySpan<byte> answer, ReadOnlySpan<byte> request)
    {
        if (answer.Length < HeaderSize || BinaryPrimitives.ReadUInt16BigEndian(answer) != BindingResponse
            || !answer[TransactionIdAt..HeaderSize].SequenceEqual(request[TransactionIdAt..])) return null;

        // Attributes follow each other, each with its kind and length; an address has a family, a port and four bytes.
        for (var rest = answer[HeaderSize..]; rest.Length >= 4;)
        {
            var kind = BinaryPrimitives.ReadUInt16BigEndian(rest);
            var length = BinaryPrimitives.ReadUInt16BigEndian(rest[2..]);
            if (rest.Length < 4 + length) return null;
            var value = rest.Slice(4, length);
            if (kind == MappedAddress && length >= 8 && value[1] == IPv4)
                return new IPEndPoint(new IPAddress(value[4..8]), BinaryPrimitives.ReadUInt16BigEndian(value[2..]));
            rest = rest[(4 + length)..];
        }
        return null;
    }
}
