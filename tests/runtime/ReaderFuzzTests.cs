/*
 * Passes only if ReaderFuzzer reports no fault over its damaged data.
 */
using Bench;
using Xunit;

namespace Tests.runtime;

public class ReaderFuzzTests
{
    [Fact]
    public void DamagedDataIsRefusedInBoundedMemory() => Assert.Empty(new ReaderFuzzer(3).Run(4000).Faults);
}
