namespace ZozivuVIR.StreamExtensions;

public static partial class Util
{
    /// <summary>Writes where the proxy's object is found; a proxy of no object is absent.</summary>
    public static void Write(this BinaryWriter writer, ObjectPrxHelperBase? proxy)
    {
        var present = proxy is { IsNull: false };
        writer.Write(present);
        if (!present) return;
        writer.Write(proxy!.CollocatedObject);
        proxy.ToString().EncryptToStream(writer);
    }

    /// <summary>
    /// Reads a proxy that arrived on <paramref name="connection"/>. An object that lives with the sender is reached over that
    /// very connection. An absent proxy gives one of no object.
    /// </summary>
    public static T ReadProxy<T>(this ref BinaryReader reader, Transceiver? connection) where T : ObjectPrxHelperBase, new()
    {
        var proxy = new T();
        if (!reader.ReadBoolean()) return proxy;
        var livesWithSender = reader.ReadBoolean();
        var endpoint = new Endpoint(reader.ReadDecryptString());
        if (!livesWithSender && connection != null) proxy.CopyFrom__(connection.Adapter.CreateProxyNoConnect(endpoint));
        else proxy.CopyFrom__(livesWithSender ? connection : null, endpoint, false);
        return proxy;
    }

    public static void WriteProxies<T>(this BinaryWriter writer, List<T>? list) where T : ObjectPrxHelperBase
    {
        if (!writer.WriteHead(list)) return;
        foreach (var proxy in list!) writer.Write(proxy);
    }

    public static void ReadProxies<T>(this ref BinaryReader reader, ref List<T>? list, Transceiver? connection)
        where T : ObjectPrxHelperBase, new()
    {
        if (!reader.ReadHead(ref list, sizeof(bool), out var count)) return;
        for (var i = 0; i < count; i++) list.Add(reader.ReadProxy<T>(connection));
    }
}
