/*
 * Runs the compiler from the command line and answers with 0 for success, 1 for errors in the
 * content and 2 for wrong arguments. The icon list and the search for loose ends wait for a build
 * without errors, and the bundle lists come last, when those found none either.
 */
using ContentCompiler;
using ContentCompiler.Bundles;
using ContentCompiler.Lists;
using ContentCompiler.LooseEnds;

if (args is not ([_, _] or [_, _, "--undrawn"]))
{
    Console.Error.WriteLine("""
        ContentCompiler CONTENT OUT [--undrawn]
          compiles the folder CONTENT into the folder OUT; fails when there is an error in it
          --undrawn   also lists the screens that nobody has drawn yet
        """);
    return 2;
}

Problem[] problems = [.. Build.Run(args[0], args[1]), .. WidgetList.Write(args[1], tellsUndrawn: args.Length > 2)];
if (!problems.Any(problem => problem.IsError))
{
    // The list of icons is itself one of the templates in which links are looked for.
    IconList.Write(args[1]);
    problems = [.. problems, .. LooseEnd.Find(args[0], args[1])];
}
foreach (var problem in problems) Console.Error.WriteLine(problem with { File = Path.Combine(args[0], problem.File) });
// Warnings have been printed by now, but do not stop the bundle lists.
if (problems.Any(problem => problem.IsError)) return 1;
BundleLists.Write(args[1]);
return 0;
