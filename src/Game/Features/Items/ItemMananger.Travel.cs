namespace Game;

public static partial class ItemMananger
{
    /// <summary>Pays the way to a zone with scrolls. Whoever asks tells the player of a refusal.</summary>
    public static async Task<eSERVER_ERROR> UseItemTransportation(int zoneID) =>
        (await Requests.AskPlainly(server => server.UseItemTransportation(zoneID)))?.ret__ ?? eSERVER_ERROR.FAILURE;
}
