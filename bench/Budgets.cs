namespace Bench;

/// <summary>What the page about the house allows. The numbers stand there alone, so that nothing here can say others.</summary>
static class Budgets
{
    /// <returns>Each row of its table that names the benchmark: what is measured, and how much at most.</returns>
    public static IEnumerable<string> Of(string benchmark)
    {
        using var page = new StreamReader(typeof(Budgets).Assembly.GetManifestResourceStream("src/README.md")!);
        return from line in page.ReadToEnd().Split('\n')
               let cells = line.Split('|', StringSplitOptions.TrimEntries)
               where cells is [_, _, _, var names, _] && names.Contains($"`{benchmark}`")
               select $"{cells[1]}: {cells[2]}";
    }
}
