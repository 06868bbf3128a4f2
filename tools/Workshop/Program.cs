namespace Workshop;

internal static class Program
{
    private static int Main(string[] args)
    {
        Console.Error.WriteLine(args.Length == 0 ? "Name a command." : $"There is no command '{args[0]}'.");
        return 2;
    }
}
