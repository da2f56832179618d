using ZozivuVIR;

namespace Service.Tests;

/// <summary>Sends any operation with arguments that are nothing but noise.</summary>
internal sealed class WildPrx : ObjectPrxHelperBase
{
    public WildPrx(ObjectPrxHelperBase target) : base(target) { }

    public void Send(uint operation, Random random)
    {
        var noise = new byte[random.Next(200)];
        random.NextBytes(noise);
        // Half of them look like an object or a list that is there.
        if (noise.Length > 0 && random.Next(2) == 0) noise[0] = 1;
        Notify("", operation, noise, static (writer, bytes) => writer.Write(bytes));
    }
}
