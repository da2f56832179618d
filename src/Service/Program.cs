using Service;
using ZozivuVIR;

const int NotUnderstood = 2, FolderUnusable = 3, HostMoved = 4;

if (args.Contains("--help"))
{
    Console.WriteLine(Options.Usage);
    return 0;
}
if (Options.Read(args, out var trouble) is not { } options)
{
    Console.Error.WriteLine(Options.Usage);
    Console.Error.WriteLine(trouble);
    return NotUnderstood;
}

using var end = new End();
using var premises = new Premises(options.Data);
string? told = null;
try
{
    while (!premises.TryServe())
    {
        if (premises.Read() is var (address, _))
        {
            if (told == null) GameService.Log.Info($"Another service has the folder {options.Data}. Who begins at its address meets its players.");
            // Clients that know the old address find the new one by starting this program again.
            else if (told != address) return HostMoved;
            Tell(address);
            options = options with { Port = new Uri(address).Port };
        }
        if (Task.WaitAny([end.OfInput, end.OnDemand], 100) >= 0) return 0;
    }
}
catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine($"Nothing can be kept in {options.Data}. Name another folder with --data. ({exception.Message})");
    return FolderUnusable;
}

try
{
    DispatchLoop.Run(Serve);
    return 0;
}
catch (FolderTakenException exception)
{
    Console.Error.WriteLine(exception.Message);
    return FolderUnusable;
}

async Task Serve()
{
    await using var service = new GameService(options with { SignInKey = premises.Key });
    premises.Announce(service.ClientInfoUrl);
    Tell(service.ClientInfoUrl);
    await Task.WhenAny(end.OfInput, end.OnDemand);
    if (!end.OnDemand.IsCompleted)
    {
        GameService.Log.Info("The input is closed, so the service ends.");
        if (premises.HasGuests) await StayForGuests();
    }
    if (!end.OnDemand.IsCompleted) return;
    // A client that closes meanwhile waits for its service, which others can take over.
    await Farewell.Say(service, end.OfInput.IsCompleted ? end.AtOnce : Task.WhenAny(end.AtOnce, end.OfInput), premises.HasGuests);
}

void Tell(string address)
{
    if (told == null) Console.WriteLine(address);
    told = address;
}

async Task StayForGuests()
{
    // The parent waits for the end, or for another line. Then nobody hears any more what goes to him.
    Console.WriteLine("It goes on for other clients of the folder.");
    Console.SetError(new StreamWriter(Path.Combine(options.Data, "log.txt")) { AutoFlush = true });
    while (premises.HasGuests && !end.OnDemand.IsCompleted) await Task.Delay(250);
}
