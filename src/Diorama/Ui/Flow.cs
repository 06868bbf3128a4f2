/*
 * Names the layouts: side by side, stacked, or in both directions.
 */
namespace Diorama.Ui;

public enum Flow { Row, Column, Grid }
