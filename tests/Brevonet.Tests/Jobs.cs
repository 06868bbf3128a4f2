/*
 * Lets SecondProcess do its job when the assembly is loaded, before other code in it runs.
 */
using System.Runtime.CompilerServices;
using Testing;

namespace Brevonet.Tests;

internal static class Jobs
{
    [ModuleInitializer]
    internal static void Run() => SecondProcess.DoJob();
}
