using System.Numerics;
using DB.game;
using MultiGame;
using Service;
using Service.Tests;
using TBL;
using TBL.ItemTable;

namespace Bench.Fight;

/// <summary>Whom the story sends one to meet alone.</summary>
/// <param name="Key">The quest that does.</param>
/// <param name="Level">The one that it has where it lives.</param>
/// <param name="Ground">Where one meets it, looking at it: some throw one far back.</param>
internal sealed record Opponent(int Key, string Name, int Monster, short Level, int Count, (int Zone, Vector3 Place, float Heading) Ground) : Trial(Key, Name)
{
    protected override int Quest => Key;

    protected override async Task Prepare(ServiceProcess service, TestClient player)
    {
        await player.Enter(Ground.Zone);
        GameTables.Load(Gallery.Options.Content, "English");
        await player.Field.EquipmentItemListAsync(FindGifts(player.Records), false);
        // The program reads them for itself.
        TableFiles.Reset();
        player.Field.Transform(new TransformInfo(player.Me.networkSceneID, Ground.Place, default, Ground.Heading));
    }

    /// <summary>The best of what the story has given. Whoever does nothing else wears no more, and it has to do.</summary>
    private static ItemUid[] FindGifts(PCTables player) =>
    [
        .. from gift in player.inventory
           let row = EquipItem.Map_[gift.item_id]
           where row.RequireLv <= player.character.level
           group (gift.item_uid, row.RequireLv) by row.EquipSlot into slot
           select slot.MaxBy(static gift => gift.RequireLv).item_uid,
    ];

    protected override Duel Fight(Champion champion) => champion.Meet(Monster, Level, Count);
}
