using System.Reflection;
using Bench;

// Runs all benchmarks, or those whose names hold one of the given words. Some choose among what they measure by the same words: "Frame OL_2".
Benchmark.Words = args;
foreach (var type in Assembly.GetExecutingAssembly().GetTypes().Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(Benchmark))).OrderBy(type => type.FullName))
{
    if (args.Length > 0 && !args.Any(word => type.Name.Contains(word, StringComparison.OrdinalIgnoreCase)))
        continue;
    Console.WriteLine($"\n{type.Name}");
    foreach (var budget in Budgets.Of(type.Name))
        Console.WriteLine($"  budget: {budget}");
    var thread = new Thread(() => ((Benchmark)Activator.CreateInstance(type)!).Run()); // an application of its own
    thread.Start();
    thread.Join();
}
