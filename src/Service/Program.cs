using Service;
using ZozivuVIR;

if (Options.Read(args) is not { } options)
{
    Console.Error.WriteLine(Options.Usage);
    return args is ["--help"] ? 0 : 2;
}

try
{
    DispatchLoop.Run(async () =>
    {
        await using var service = new GameService(options);
        Console.WriteLine(service.ClientInfoUrl);
        await End.OfParent();
    });
    return 0;
}
catch (FolderTakenException exception)
{
    Console.Error.WriteLine(exception.Message);
    return 3;
}
