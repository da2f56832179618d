/*
 * Starts the service as a child process on an empty temporary folder, lets test clients enter one
 * zone and move there, and returns the peak memory of that process in MB. Walk has to end before
 * the peak is read, and the peak is read before the process object is disposed of.
 */
using System.Numerics;
using Gallery;
using MultiGame;
using Service.Tests;
using ZozivuVIR;

namespace Bench.Town;

/// <summary>The service as a process of its own, with the shipped content and a town full of players who walk.</summary>
internal static class TownService
{
    private const int Samples = 50, MillisecondsBetween = 200;

    public static double MeasureMegabytes(int zone, int players)
    {
        var data = Directory.CreateTempSubdirectory("town-bench");
        try
        {
            using var service = new ServiceProcess(data.FullName, "--content", Options.Content);
            DispatchLoop.Run(() => Walk(service, zone, players));
            return service.PeakBytes / 1048576.0;
        }
        finally
        {
            // The using inside the try block ends first, so the service is disposed of before its
            // folder goes.
            data.Delete(recursive: true);
        }
    }

    private static async Task Walk(ServiceProcess service, int zone, int count)
    {
        var players = new List<TestClient>();
        for (var i = 0; i < count; i++)
        {
            players.Add(await TestClient.Play(service, $"p{i}"));
            await players[i].Enter(zone);
        }
        // 50 steps at 200 ms make about ten seconds; x runs from 0 to 9 and starts again at 0 on
        // each tenth step.
        for (var step = 0; step < Samples; step++)
        {
            foreach (var player in players)
                player.Field.Transform(new TransformInfo(player.Me.networkSceneID, new Vector3(step % 10, 0, 9), Vector3.UnitX, 0));
            await Task.Delay(MillisecondsBetween);
        }
        foreach (var player in players) player.Dispose();
    }
}
