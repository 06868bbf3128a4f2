/*
 * Runs SecondProcess.DoJob when this assembly's module is initialised, before its tests.
 */
using System.Runtime.CompilerServices;
using Testing;

namespace Diorama.Tests;

internal static class Jobs
{
    [ModuleInitializer]
    internal static void Run() => SecondProcess.DoJob();
}
