using ContentCompiler;

if (args.Length != 2)
{
    Console.Error.WriteLine("ContentCompiler CONTENT OUT   compiles the folder CONTENT into the folder OUT; fails when there is an error in it");
    return 2;
}

var problems = Build.Run(args[0], args[1]);
foreach (var problem in problems) Console.Error.WriteLine(problem with { File = Path.Combine(args[0], problem.File) });
return problems.Any(problem => problem.IsError) ? 1 : 0;
